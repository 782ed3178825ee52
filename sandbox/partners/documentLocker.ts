import { randomUUID } from 'node:crypto';
import { html } from 'hono/html';
import { createRouter, type SandboxContext } from '../router';
import { urlsOf } from '../urls';
import { partnerPage } from './page';

const PARTNER = 'DigiLocker';
const SHARED = 'KYC process completed';
const LATE_MS = 15_000;

/** The URL of the consent page, which redirects back to this environment's main API. */
export function lockerUrl(context: SandboxContext): string {
  const environment = context.req.path.split('/')[1];
  const request = `KID${randomUUID().replaceAll('-', '').toUpperCase()}`;
  return urlsOf(context).crossOrigin(`partner/document-locker/${environment}/${request}/share`);
}

/** The document locker's pages, where users share their identity documents. */
export const documentLocker = createRouter()
  .get('/document-locker/:environment{uat|prod|india}/:request{KID\\w+}/share', (context) => {
    const { environment, request } = context.req.param();
    const callback = `${environment}/main/zefbonds/digio/onboarding/kycCallback/app`;
    const callbackUrl = (status: string, message: string) =>
      urlsOf(context).crossOrigin(
        `${callback}?status=${status}&digio_doc_id=${request}&message=${encodeURIComponent(message)}`,
      );
    const exit = `/partner/document-locker/#/gateway/exit?type=success&exitMessage=${encodeURIComponent(SHARED)}`;
    const next = encodeURIComponent(callbackUrl('success', SHARED));
    const late = encodeURIComponent(`${callbackUrl('success', SHARED)}&delay=${LATE_MS}`);
    return context.html(
      partnerPage({
        partner: PARTNER,
        title: 'Share your documents with Parvel Money?',
        lead: 'They are needed for your KYC and will be passed on as they have been issued:',
        body: html`<ul style="padding: 12px 20px 0">
          <li>PAN card</li>
          <li>Aadhaar with your address</li>
        </ul>`,
        choices: [
          { label: 'Share', to: `${exit}&next=${next}` },
          { label: 'Share, but send them later', to: `${exit}&next=${late}` },
          // The gateway sometimes stays on its exit page; the app then sends the callback itself.
          { label: 'Share without a redirect', to: exit },
          {
            label: "Don't share",
            to: callbackUrl('failed', 'You have not shared your documents.'),
          },
          { label: 'Close', message: { action: 'DIGIO_ESIGN' } },
        ],
      }),
    );
  })
  // The app reads the outcome from the URL fragment, which is never sent to the server.
  .get('/document-locker/', (context) =>
    context.html(
      partnerPage({
        partner: PARTNER,
        title: 'Thank you',
        lead: 'Your documents have been shared. You will be taken back to Parvel Money.',
        body: html`<script>
          setTimeout(() => {
            const next = new URLSearchParams(location.hash.split('?')[1]).get('next');
            if (/^https?:/.test(next)) location.href = next;
          }, 1500);
        </script>`,
        choices: [],
      }),
    ),
  );
