import { apiClient } from '@/http/apiClient';
import { createHttpClient } from '@/http/createHttpClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseBody } from '@/http/parseResponse';
import { storedSession } from '@/http/session';
import { appendFile, type PickedFile } from '@/platform/fileTransfer';
import { toBase64 } from '@/utils/base64';
import { logError } from '@/utils/logError';
import { flag, type Infer, record, text } from '@/utils/schema';

/** Files travel without the headers and the token of other requests. */
const fileClient = createHttpClient({ prepare: async () => {}, onFailure: async () => {} });

/** Ten megabytes over a slow line. */
const UPLOAD_TIMEOUT = 300_000;

interface Upload {
  docType: string;
  docFile: PickedFile;
  /** Whose document it is, and of which type. */
  params: Record<string, string>;
}

const uploadAnswerSchema = record({
  success: flag,
  /** Why it was refused. */
  error: text,
});
export type UploadAnswer = Infer<typeof uploadAnswerSchema>;

/** Stores a document of the user. Resolves with the server's answer, be it a refusal. */
export async function uploadUserDoc({ docType, docFile, params }: Upload): Promise<UploadAnswer> {
  const query = Object.entries(params).map((pair) => pair.map(encodeURIComponent).join('='));
  try {
    const form = new FormData();
    form.append('name', docType);
    appendFile(form, 'files', docFile);
    const response = await fileClient.post(
      `${ZEF_ENDPOINT}users/uploadDocs?${query.join('&')}`,
      form,
      {
        headers: { 'X-product': 'zefbonds:default', 'Content-Type': 'multipart/form-data' },
        timeout: UPLOAD_TIMEOUT,
        validateStatus: () => true, // refusals with an error status bring their reason, too
      },
    );
    return parseBody(uploadAnswerSchema)(response).data;
  } catch (error) {
    logError('Error uploading document:', error);
    throw error;
  }
}

export interface StoredDocument {
  /** The content type. */
  docType: string;
  fileType: 'pdf' | 'png' | 'jpeg';
  /** The document as a data address. */
  base64Uri: string;
}

function fileTypeOf(docType: string): StoredDocument['fileType'] {
  if (docType.includes('pdf')) return 'pdf';
  if (docType.includes('png')) return 'png';
  if (docType.includes('jpg') || docType.includes('jpeg')) return 'jpeg';
  throw new Error(`Unsupported file type: ${docType}`);
}

/** Fetches a document by the name that it is stored under. */
export async function downloadUserDoc(filename: string): Promise<StoredDocument> {
  const url = `${ZEF_ENDPOINT}users/v2/downloadDocs`;
  const { headers } = await apiClient.post(url, { filename }, { responseType: 'arraybuffer' });
  const token = (await storedSession())?.token ?? '';
  const file = await fileClient.post<ArrayBuffer>(
    url,
    { filename, token },
    { responseType: 'arraybuffer' },
  );
  const docType = String(
    headers['content-type'] || file.headers['content-type'] || 'application/octet-stream',
  );
  return {
    docType,
    fileType: fileTypeOf(docType),
    base64Uri: `data:${docType};base64,${toBase64(new Uint8Array(file.data))}`,
  };
}
