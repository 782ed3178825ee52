import { randomUUID } from 'node:crypto';
import type { SentFile } from '../files';
import type { Person } from '../people';
import { stateFor } from '../state';
import { kycOf } from './record';
import type { KycRecord } from './types';

/** Uploaded files by stored name. */
const filesOf = stateFor((_: Person) => new Map<string, SentFile>());

const EXTENSIONS: Partial<Record<string, string>> = {
  'application/pdf': 'pdf',
  'image/png': 'png',
  'image/jpeg': 'jpg',
};
const MAX_SIZE = 10 * 1024 * 1024;

/** Groups of equivalent types; a user has at most one document per group. */
const KINDS = [
  ['pan', 'poi'],
  ['address', 'aadhar', 'aadhaar'],
  ['address_1'],
  ['bank'],
  ['demat'],
  ['cml'],
];
const kindOf = (type: string) => KINDS.find((types) => types.includes(type));

/** Removes documents of these types along with their rejection remarks. */
export function discard(record: KycRecord, ...types: string[]): void {
  const isOther = ({ type }: { type: string }) => !types.includes(type);
  record.documents = record.documents.filter(isOther);
  record.rejectRemarks = record.rejectRemarks.filter(isOther);
}

function put(record: KycRecord, type: string, name: string): void {
  discard(record, ...(kindOf(type) ?? []));
  record.documents.push({ type, data: name, timestamp: new Date().toISOString() });
}

/** Stores an uploaded file, or returns the refusal message. */
export async function upload(
  person: Person,
  type = '',
  file: File | string | null,
): Promise<string | undefined> {
  if (!kindOf(type)) return 'Please choose which document this is.';
  if (!file || typeof file === 'string' || !file.size) return 'The file is empty.';
  const extension = EXTENSIONS[file.type];
  if (!extension) return 'Please upload a PDF, PNG, JPG, or JPEG file.';
  if (file.size > MAX_SIZE) return 'The file is larger than 10 MB.';

  const title = file.name.replace(/\.\w+$/, '').replace(/[^\w-]+/g, '-');
  const name = `${randomUUID().slice(0, 8)}-${title}.${extension}`;
  filesOf(person).set(name, { type: file.type, body: new Uint8Array(await file.arrayBuffer()) });

  const record = kycOf(person);
  put(record, type, name);
  return undefined;
}

/** Imports the PAN and Aadhaar cards issued by the document locker. They may arrive later. */
export function importLockerDocuments({ userId }: Person, record: KycRecord, delay: number): void {
  function store() {
    discard(record, 'address_1');
    put(record, 'pan', `${userId}-issued-pan.pdf`);
    put(record, 'aadhaar', `${userId}-issued-aadhaar.pdf`);
  }
  if (delay > 0) setTimeout(store, delay).unref();
  else store();
}

export function findFile(person: Person, name: string): SentFile | undefined {
  const record = kycOf(person);
  const document = record.documents.find(({ data }) => data === name);
  const uploaded = filesOf(person).get(name);
  if (!document || uploaded) return document && uploaded;
  // Loaded lazily: most app tests never need it.
  const { renderDocument }: typeof import('./generatedDocuments') = require('./generatedDocuments');
  return { type: 'application/pdf', body: renderDocument(document.type, record) };
}
