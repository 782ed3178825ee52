declare global {
  /** React Native's FormData accepts a file by URI, but its types omit this overload. */
  interface FormData {
    append(name: string, file: { uri: string; name: string; type: string }): void;
  }
}

export interface PickedFile {
  uri: string;
  name?: string;
  /** MIME type. */
  type?: string;
  /** In bytes. Some of Android's file providers don't report it. */
  size?: number;
  /** Browser only: the file's contents. */
  file?: Blob;
}

/** On native the file is read from its URI during the upload. */
export function appendFile(form: FormData, field: string, { uri, name, type }: PickedFile): void {
  form.append(field, { uri, name: name || 'file', type: type || 'application/octet-stream' });
}
