import { randomUUID } from 'node:crypto';
import { addressesOf } from '../addresses';
import { createRouter, type SandboxContext } from '../router';
import { partnerPage } from './page';

interface Document {
  /** As the signer reads it. */
  title: string;
  /** Where they are sent afterwards, with the outcome as `status` ("success" or "failed") and `message`. */
  returnTo: string;
}

/** The page on which somebody signs a document. */
export function signingAddress(context: SandboxContext, { title, returnTo }: Document): string {
  const query = new URLSearchParams({ title, returnTo });
  return addressesOf(context).foreign(`partner/signing?${query}`);
}

/** Where documents are signed. */
export const signing = createRouter().get('/signing', (context, next) => {
  const { title = '', returnTo = '' } = context.req.query();
  if (!/^https?:/.test(returnTo) || !URL.canParse(returnTo)) return next();

  const end = (status: string, message: string) => {
    const address = new URL(returnTo);
    // The app doesn't see a status that comes first.
    address.searchParams.append('digio_doc_id', `DID${randomUUID().slice(0, 8).toUpperCase()}`);
    address.searchParams.append('status', status);
    address.searchParams.append('message', message);
    return address.href;
  };
  return context.html(
    partnerPage({
      partner: 'Digio',
      title,
      lead: 'Please read the document, then sign it with a one-time code to the mobile number that is linked to your Aadhaar.',
      choices: [
        { label: 'Sign', to: end('success', 'Signed successfully') },
        { label: 'Refuse to sign', to: end('failed', 'The signer has refused') },
        { label: 'Sign later', message: { action: 'DIGIO_ESIGN' } },
      ],
    }),
  );
});
