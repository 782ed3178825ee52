import { apiClient, KIVO_TOKEN_KEY } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { isRefusal, serverMessage } from '@/http/HttpError';
import { parseData } from '@/http/parseResponse';
import { requireSuccess } from '@/http/requireSuccess';
import { storedSession } from '@/http/session';
import { storage } from '@/platform/storage';
import { type Environment, environmentOf } from '@/settings/environments';
import { WEB_APP_PATH } from '@/settings/links';
import { logError } from '@/utils/logError';
import { pathSegment } from '@/utils/pathSegment';
import { record, text } from '@/utils/schema';

interface JumpTarget {
  /**
   * "generic", "kivoPortfolio", "kivoBondsItems", "kivoMldItems" or "profile"; any other type gives
   * no link.
   */
  type: string;
  assetCode?: string;
}

/**
 * Fetches a one-time URL that verifies the user at the sister platform. Rejects only with a refusal that
 * has a reason, for the user to read.
 */
async function fetchVerifyUrl(sisterApi: string): Promise<string> {
  try {
    const request = apiClient
      .get(`${ZEF_ENDPOINT}users/jump?partner=kivoeasy&url=${sisterApi}&pid=40&source=parvelmoney`)
      .then(parseData(record({ url: text })));
    const { data } = await requireSuccess(request, { allowMissingFlag: true });
    return data?.url ?? '';
  } catch (error) {
    logError('GET JUMP (Error):', error);
    if (isRefusal(error) && serverMessage(error.response?.data)) throw error;
    return '';
  }
}

/** Exchanges that URL for a sister platform token and stores it: later payments need it too. */
async function fetchToken(verifyUrl: string): Promise<string> {
  try {
    const sessionToken = (await storedSession())?.token;
    const { data } = await apiClient.get(verifyUrl).then(parseData(record({ token: text })));
    // Don't store the token if the user signed out during the request.
    if ((await storedSession())?.token !== sessionToken) return '';
    const token = data.data?.token ?? '';
    await storage.setItem(KIVO_TOKEN_KEY, token);
    return token;
  } catch (error) {
    logError('GET VERIFY URL (Error):', error);
    return '';
  }
}

function pageUrlFor(
  { type, assetCode }: JumpTarget,
  { kivoWeb, kivoBondsWeb }: Environment,
): string {
  const page = (base: string, path: string) => base && base + WEB_APP_PATH + path;
  const asset = `${pathSegment(assetCode)}?action=jump`;
  switch (type) {
    case 'generic':
      return page(kivoBondsWeb, 'kivoeasy-dashboard');
    case 'kivoPortfolio':
      return page(kivoWeb, 'portfolio?action=jump');
    case 'kivoBondsItems':
      return page(kivoBondsWeb, `kivoeasy-asset/bonds/${asset}`);
    case 'kivoMldItems':
      return page(kivoBondsWeb, `kivoeasy-asset/mld/${asset}`);
    case 'profile':
      return page(kivoWeb, 'kivoeasy-profile/app');
    default:
      return '';
  }
}

/**
 * Returns a link that opens a sister platform page signed in, or an empty string on failure. Rejects if the
 * server refuses with a reason.
 */
export async function getKivoEasyUrl(target: JumpTarget): Promise<string> {
  const environment = environmentOf(ZEF_ENDPOINT);
  const sisterApi = environment?.kivo.replace(/\/$/, '') ?? '';
  const verifyUrl = await fetchVerifyUrl(sisterApi);
  const token = verifyUrl && (await fetchToken(verifyUrl));
  const page = environment && pageUrlFor(target, environment);
  if (!sisterApi || !token || !page) return '';
  return `${sisterApi}/auth/switchUser?token=${token}&redir=${page}`;
}
