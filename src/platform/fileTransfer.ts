declare global {
  /** React Native's forms take a file by its address. Its types don't say so. */
  interface FormData {
    append(name: string, file: { uri: string; name: string; type: string }): void;
  }
}

/** A file that the user has picked. */
export interface PickedFile {
  uri: string;
  name?: string;
  /** Its content type. */
  type?: string;
  /** Browsers give the file itself. */
  file?: Blob;
}

/** Adds a picked file to a form. Phones read it from its address while the form is being sent. */
export function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile): void {
  form.append(field, { uri, name: name || 'file', type: type || 'application/octet-stream' });
}
