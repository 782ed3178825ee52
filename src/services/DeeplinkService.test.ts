import { Linking } from 'react-native';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { DeeplinkService, type LinkingConfig } from './DeeplinkService';
import { UpswingService } from './UpswingService';

declare const device: {
  openLink(link: string, parameters?: object): void;
  openPush(message: object): void;
  startFromPush(message: object): void;
  events(): { to: string; name: string; values?: object }[];
};

jest.mock('@/settings/links', () => {
  const settings = jest.requireActual('@/settings/links');
  const LINK_DOMAINS = ['https://branch.example/'];
  return { ...settings, LINK_DOMAINS, LINK_PREFIXES: [...LINK_DOMAINS, ...settings.LINK_PREFIXES] };
});

const { PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG } = DeeplinkService;
const WEB = ENVIRONMENTS.PROD.web;
const CAMPAIGN = 'https://links.example/a';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Runs `act` and returns the links passed to the navigator. */
async function open(config: LinkingConfig, act: () => void): Promise<string[]> {
  const links: string[] = [];
  const unsubscribe = config.subscribe((link) => links.push(link));
  act();
  await settle();
  unsubscribe();
  return links;
}

beforeEach(() => storage.clear());

test('a link stores its attribution parameters and cannot write other keys', async () => {
  const parameters = {
    '~channel': 'mail',
    ref_code: 'ASHA',
    utm_source: '',
    session: '{}',
    root: '{}',
  };
  await storage.setItem('utm_source', 'search');
  await open(PRE_LOGIN_LINKING_CONFIG, () => device.openLink(CAMPAIGN, parameters));
  await open(POST_LOGIN_LINKING_CONFIG, () =>
    device.openLink(CAMPAIGN, { ref_code: 'OTHER', gclid: 7 }),
  );

  const keys = await storage.getAllKeys();
  expect([...keys].sort()).toEqual([
    'channel',
    'deep_link_data',
    'gclid',
    'ref_code',
    'utm_source',
  ]);
  expect(await storage.getItem('ref_code')).toBe('ASHA');
  expect(await storage.getItem('utm_source')).toBe('search');
  expect(JSON.parse((await storage.getItem('deep_link_data')) ?? '')).toMatchObject({
    ref_code: 'OTHER',
    idfv: expect.stringMatching(/./),
  });
});

test('a plain link is deferred until sign-in, unless it is the login link', async () => {
  await storage.setItem('ref_code', 'ASHA');
  const link = `${WEB}platform/bonds%`;
  expect(await open(PRE_LOGIN_LINKING_CONFIG, () => device.openLink(link))).toEqual([]);
  expect(await storage.getItem('deep-link-url')).toBe(link);
  expect(await storage.getItem('ref_code')).toBeNull();

  const login = `${WEB}login`;
  expect(await open(PRE_LOGIN_LINKING_CONFIG, () => device.openLink(login))).toEqual([login]);
});

test.each([PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG])(
  'a page that only our websites have opens in the browser',
  async (config) => {
    const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const folder = `${WEB}platform/#/dazodazizaz-asset/unlistedequities/NSE`;
    for (const link of [`${WEB}faq?utm_source=mail`, `${folder}/documents/report.pdf`]) {
      expect(await open(config, () => device.openLink(link))).toEqual([]);
      expect(openUrl).toHaveBeenLastCalledWith(link);
    }
    expect(await storage.getItem('deep-link-url')).toBeNull();
  },
);

test('when signed in, links open a screen or the deposit partner', async () => {
  const follow = (link: string) => open(POST_LOGIN_LINKING_CONFIG, () => device.openLink(link));

  const inApp = `${WEB}platform/bonds`;
  expect(await follow(inApp)).toEqual([inApp]);

  jest.spyOn(UpswingService, 'fetchPartnerSession').mockResolvedValue({});
  const visit = jest.spyOn(UpswingService, 'open').mockResolvedValue();
  const deposits = `${WEB}fd/platform/#/PRVL?action=webview&redirect=app/home?a=b`;
  expect(await follow(deposits)).toEqual([]);
  expect(visit).toHaveBeenLastCalledWith('upswing://?route=app%2Fhome%3Fa%3Db', {});
  for (const address of [
    'https://a.example',
    '//a.example',
    '\\\\a.example',
    'https%3A//a.example',
  ]) {
    await follow(deposits.replace('app/home', encodeURIComponent(address)));
    expect(visit).toHaveBeenLastCalledWith('', {});
  }

  const foreign = `https://foreign.example/?next=${deposits}`;
  expect(await follow(foreign)).toEqual([foreign]);
});

test.each([
  ['refer-dashboard/friends', 'dazodazizaz://refer-dashboard/friends'],
  [`${WEB}platform/bonds`, `${WEB}platform/bonds`],
])('when signed in, a Branch link to %s opens %s', async ($deeplink_path, link) => {
  const act = () => device.openLink(CAMPAIGN, { $deeplink_path });
  expect(await open(POST_LOGIN_LINKING_CONFIG, act)).toEqual([link]);
});

test('a Branch link in a push waits for the sign-in, too: only the app can open it', async () => {
  const push = { data: { url: 'https://branch.example/gold' } };
  await open(PRE_LOGIN_LINKING_CONFIG, () => device.openPush(push));
  expect(await storage.getItem('deep-link-url')).toBe(push.data.url);
});

test('opening a push opens its link, which waits for the sign-in', async () => {
  const push = { data: { url: 'dazodazizaz://profile' } };
  device.startFromPush(push);
  expect(await open(PRE_LOGIN_LINKING_CONFIG, () => {})).toEqual([]);
  expect(await storage.getItem('deep-link-url')).toBe(push.data.url);
  expect(await open(POST_LOGIN_LINKING_CONFIG, () => device.openPush(push))).toEqual([
    push.data.url,
  ]);

  const login = { data: { url: 'dazodazizaz://login' } };
  expect(await open(PRE_LOGIN_LINKING_CONFIG, () => device.openPush(login))).toEqual([
    login.data.url,
  ]);
});
