import { apiClient, KIVO_TOKEN_KEY } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData } from '@/http/parseResponse';
import { storedSession } from '@/http/session';
import { storage } from '@/platform/storage';
import { type Environment, environmentOf } from '@/settings/environments';
import { WEB_APP_PATH } from '@/settings/links';
import { logError } from '@/utils/logError';
import { pathSegment } from '@/utils/pathSegment';
import { record, text } from '@/utils/schema';

interface Jump {
  /** "generic", "kivoPortfolio", "kivoBondsItems", "kivoMldItems" or "profile"; others lead nowhere. */
  type: string;
  assetCode?: string;
}

/** Asks for an address that tells the sister platform once who the user is. */
async function fetchPass(sisterApi: string): Promise<string> {
  try {
    const { data } = await apiClient
      .get(`${ZEF_ENDPOINT}users/jump?partner=kivoeasy&url=${sisterApi}&pid=40&source=parvelmoney`)
      .then(parseData(record({ url: text })));
    return data.data?.url ?? '';
  } catch (error) {
    logError('GET JUMP (Error):', error);
    return '';
  }
}

/** Exchanges that address for a token of the sister platform, which later payments need as well. */
async function fetchToken(pass: string): Promise<string> {
  try {
    const user = (await storedSession())?.token;
    const { data } = await apiClient.get(pass).then(parseData(record({ token: text })));
    // After a sign-out nothing of the user may come back to the device.
    if ((await storedSession())?.token !== user) return '';
    const token = data.data?.token ?? '';
    await storage.setItem(KIVO_TOKEN_KEY, token);
    return token;
  } catch (error) {
    logError('GET VERIFY URL (Error):', error);
    return '';
  }
}

function pageOf({ type, assetCode }: Jump, { kivoWeb, kivoBondsWeb }: Environment): string {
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

/** A link to a page of the sister platform that signs the user in there; empty when there is none. */
export async function getKivoEasyUrl(jump: Jump): Promise<string> {
  const environment = environmentOf(ZEF_ENDPOINT);
  const sisterApi = environment?.kivo.replace(/\/$/, '') ?? '';
  const pass = await fetchPass(sisterApi);
  const token = pass && (await fetchToken(pass));
  const page = environment && pageOf(jump, environment);
  if (!sisterApi || !token || !page) return '';
  return `${sisterApi}/auth/switchUser?token=${token}&redir=${page}`;
}
