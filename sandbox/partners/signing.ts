import { randomUUID } from 'node:crypto';
import { createRouter, type SandboxContext } from '../router';
import { urlsOf } from '../urls';
import { partnerPage } from './page';

interface Document {
  /** Shown to the signer. */
  title: string;
  /**
   * The return URL, which gets `status` ("success" or "failed") and `message` as query parameters.
   */
  returnTo: string;
}

/** The URL of the e-sign page for a document. */
export function signingUrl(context: SandboxContext, { title, returnTo }: Document): string {
  const query = new URLSearchParams({ title, returnTo });
  return urlsOf(context).crossOrigin(`partner/signing?${query}`);
}

/** The e-sign partner's page. */
export const signing = createRouter().get('/signing', (context, next) => {
  const { title = '', returnTo = '' } = context.req.query();
  if (!/^https?:/.test(returnTo) || !URL.canParse(returnTo)) return next();

  const callbackUrl = (status: string, message: string) => {
    const url = new URL(returnTo);
    // The app misses `status` if it is the first query parameter.
    url.searchParams.append('digio_doc_id', `DID${randomUUID().slice(0, 8).toUpperCase()}`);
    url.searchParams.append('status', status);
    url.searchParams.append('message', message);
    return url.href;
  };
  return context.html(
    partnerPage({
      partner: 'Digio',
      title,
      lead: 'Please read the document, then sign it with a one-time code to the mobile number that is linked to your Aadhaar.',
      choices: [
        { label: 'Sign', to: callbackUrl('success', 'Signed successfully') },
        { label: 'Refuse to sign', to: callbackUrl('failed', 'The signer has refused') },
        { label: 'Sign later', message: { action: 'DIGIO_ESIGN' } },
      ],
    }),
  );
});
