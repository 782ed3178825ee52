import { apiClient } from '@/http/apiClient';
import { createHttpClient } from '@/http/createHttpClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseBody } from '@/http/parseResponse';
import { storedSession } from '@/http/session';
import { appendFile, type PickedFile } from '@/platform/fileTransfer';
import { toBase64 } from '@/utils/base64';
import { logError } from '@/utils/logError';
import { flag, type Infer, record, text } from '@/utils/schema';

/** File transfers are sent without the usual headers and token. */
const fileClient = createHttpClient({ prepare: async () => {}, onFailure: async () => {} });

/** Long enough for 10 MB on a slow connection. */
const UPLOAD_TIMEOUT_MS = 300_000;

interface Upload {
  docType: string;
  docFile: PickedFile;
  /** Query parameters: the document's owner and type. */
  params: Record<string, string>;
}

const uploadResponseSchema = record({
  success: flag,
  /** The reason for a refusal. */
  error: text,
});
export type UploadResponse = Infer<typeof uploadResponseSchema>;

/** Uploads a document. Resolves with the response body, even if it is a refusal. */
export async function uploadUserDoc({ docType, docFile, params }: Upload): Promise<UploadResponse> {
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
        timeout: UPLOAD_TIMEOUT_MS,
        validateStatus: () => true, // error responses also carry the reason
      },
    );
    return parseBody(uploadResponseSchema)(response).data;
  } catch (error) {
    logError('Error uploading document:', error);
    throw error;
  }
}

export interface StoredDocument {
  /** The content type. */
  docType: string;
  fileType: 'pdf' | 'png' | 'jpeg';
  /** The document as a data URI. */
  base64Uri: string;
}

function fileTypeOf(docType: string): StoredDocument['fileType'] {
  if (docType.includes('pdf')) return 'pdf';
  if (docType.includes('png')) return 'png';
  if (docType.includes('jpg') || docType.includes('jpeg')) return 'jpeg';
  throw new Error(`Unsupported file type: ${docType}`);
}

/** Downloads a document by its stored file name. */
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
