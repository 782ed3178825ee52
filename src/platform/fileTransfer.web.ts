import type { PickedFile } from './fileTransfer';

export function appendFile(form: FormData, field: string, { file, name, type }: PickedFile): void {
  if (!file) throw new Error('The picked file is missing.');
  const content = new File([file], name || 'file', { type: type || 'application/octet-stream' });
  form.append(field, content);
}
