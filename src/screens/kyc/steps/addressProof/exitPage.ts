import { ZEF_ENDPOINT } from '@/http/endPoint';
import type { PlatformName } from '@/platform/platformName';
import { KYC_CALLBACK_PATH } from '@/services/digioPages';
import { DIGIO_GATEWAY_HOST } from '@/settings/vendors';

const COMPLETED = 'KYC%20process%20completed';

export const isExitPage = (url: string): boolean =>
  url.includes(`${DIGIO_GATEWAY_HOST}/#/gateway/exit`);

export const isSuccessExitPage = (url: string): boolean =>
  isExitPage(url) && url.includes('type=success') && url.includes(`exitMessage=${COMPLETED}`);

/** The callback that the exit page should have opened, if the link holds the request's id. */
export function fallbackCallbackUrl(redirectionURL: string): string | undefined {
  const requestId = /KID[^/]+/.exec(redirectionURL)?.[0];
  return (
    requestId &&
    `${ZEF_ENDPOINT}${KYC_CALLBACK_PATH}?status=success&digio_doc_id=${requestId}&message=${COMPLETED}`
  );
}

/** Keeps the user on the exit page until the callback has been sent. */
export const FREEZE_SCRIPTS: Record<PlatformName, string> = {
  android: `
    document.addEventListener('click', function (event) { event.stopPropagation(); }, true);
    document.body.style.opacity = '0.99';`,
  ios: `
    window.originalPushState = history.pushState;
    window.originalReplaceState = history.replaceState;
    history.pushState = function () {};
    history.replaceState = function () {};
    document.addEventListener('click', function (event) {
      event.preventDefault();
      event.stopPropagation();
    }, true);`,
};
