import { KIVO_TOKEN_KEY } from '@/http/apiClient';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { UserService } from './UserService';

// Only a device can read a file from its URI, so use the web implementation.
jest.mock('@/platform/fileTransfer', () => jest.requireActual('@/platform/fileTransfer.web'));

const { UAT } = ENVIRONMENTS;
const MEERA = '9000000003';

let sandbox: ReturnType<typeof startSandbox>;

beforeEach(() => {
  sandbox = startSandbox();
});
afterEach(() => storage.clear());

describe('documents', () => {
  const upload = () =>
    UserService.uploadUserDoc({
      docType: 'bank',
      docFile: { uri: '', file: new Blob(['%PDF']) },
      params: { type: 'bank', pan: 'AGTPN6037Q', email: 'meera+nair@mail.example' },
    });

  test('are uploaded as multipart form data, without session credentials', async () => {
    await sandbox.signIn(MEERA);
    const sent: Request[] = [];
    globalThis.fetch = async (input, init) => {
      sent.push(new Request(input, init));
      return Response.json({ success: false, error: 'The file is empty.' }, { status: 400 });
    };
    expect(await upload()).toEqual({ success: false, error: 'The file is empty.' });

    const request = sent[0] as Request;
    expect(request.url).toBe(
      `${UAT.main}users/uploadDocs?type=bank&pan=AGTPN6037Q&email=meera%2Bnair%40mail.example`,
    );
    expect(request.headers.get('x-product')).toBe('zefbonds:default');
    expect(request.headers.has('x-app-version')).toBe(false);
    expect(await request.text()).toMatch(
      /name="name"\s+bank\s.*name="files"; filename="file"\s+Content-Type: application\/octet-stream\s+%PDF/s,
    );
  });

  test('fail to upload when the server returns an error page', async () => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    globalThis.fetch = async () => new Response('<h1>Bad gateway</h1>', { status: 502 });
    await expect(upload()).rejects.toMatchObject({ response: { status: 502 } });
    expect(log).toHaveBeenCalledWith('Error uploading document:', expect.any(String), 502);
    log.mockRestore();
  });

  test('are downloaded as data URIs of a supported type', async () => {
    await sandbox.signIn(MEERA);
    const { data } = await UserService.getUserDocsWithPan('AGTPN6037Q');
    const stored = await UserService.downloadUserDoc(data.data?.[0]?.data ?? '');
    expect(stored).toMatchObject({ docType: 'application/pdf', fileType: 'pdf' });
    const [type, content = ''] = stored.base64Uri.split(',');
    expect(type).toBe('data:application/pdf;base64');
    expect(atob(content)).toMatch(/^%PDF/);

    await sandbox.control('next', { path: 'downloadDocs', times: 2, body: 'A text' });
    await expect(UserService.downloadUserDoc('x')).rejects.toThrow(
      'Unsupported file type: text/html',
    );
  });
});

describe('the link to the sister platform', () => {
  const { kivo, kivoWeb, kivoBondsWeb } = UAT;

  test.each([
    ['generic', `${kivoBondsWeb}platform/#/kivoeasy-dashboard`],
    ['kivoPortfolio', `${kivoWeb}platform/#/portfolio?action=jump`],
    ['kivoBondsItems', `${kivoBondsWeb}platform/#/kivoeasy-asset/bonds/godavari1?action=jump`],
    ['kivoMldItems', `${kivoBondsWeb}platform/#/kivoeasy-asset/mld/godavari1?action=jump`],
    ['profile', `${kivoWeb}platform/#/kivoeasy-profile/app`],
  ])('opens %s signed in', async (type, page) => {
    await sandbox.signIn(MEERA);
    const link = await UserService.getKivoEasyUrl({ type, assetCode: 'godavari1' });
    const token = await storage.getItem(KIVO_TOKEN_KEY);
    expect(token).toBeTruthy();
    expect(link).toBe(`${kivo}auth/switchUser?token=${token}&redir=${page}`);
    expect(sandbox.requests[0]?.url.search).toContain(
      `?partner=kivoeasy&url=${kivo.slice(0, -1)}&pid=40&source=parvelmoney&token=`,
    );
  });

  test('is empty for an unknown page, but the token is stored', async () => {
    await sandbox.signIn(MEERA);
    expect(await UserService.getKivoEasyUrl({ type: '' })).toBe('');
    expect(await storage.getItem(KIVO_TOKEN_KEY)).toBeTruthy();
  });

  test('stores no token if the user signs out during the request', async () => {
    await sandbox.signIn(MEERA);
    await sandbox.control('next', { path: 'partner/verify', delay: 50 });
    const link = UserService.getKivoEasyUrl({ type: 'generic' });
    while (sandbox.requests.length < 2) await new Promise(setImmediate);
    await storage.clear();
    expect(await link).toBe('');
    expect(await storage.getItem(KIVO_TOKEN_KEY)).toBeNull();
  });

  test('rejects with the reason of a refusal', async () => {
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    await sandbox.signIn(MEERA);
    const body = { success: false, message: 'Not for you.' };
    await sandbox.control('next', { path: 'users/jump', body });
    await expect(UserService.getKivoEasyUrl({ type: 'generic' })).rejects.toThrow('Not for you.');
  });

  test.each([
    ['users/jump', 'GET JUMP (Error):'],
    ['partner/verify', 'GET VERIFY URL (Error):'],
  ])('is empty when %s fails', async (path, text) => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    await sandbox.signIn(MEERA);
    await sandbox.control('next', { path, status: 500 });
    expect(await UserService.getKivoEasyUrl({ type: 'generic' })).toBe('');
    expect(log).toHaveBeenCalledWith(text, expect.any(String), 500);
    log.mockRestore();
  });
});

describe('the KYC state for an asset', () => {
  const fetchDetails = () =>
    UserService.getUserKycDetails({ assetCode: 'godavari1', assetType: 'bonds' });
  const checkpointRequests = () =>
    sandbox.requests.filter(({ url }) => url.pathname.endsWith('checkpoints/status'));

  test('is built from profile, details and two sets of checkpoints', async () => {
    await sandbox.signIn(MEERA);
    const pans = { data: [{ pan: 'AAAPA0000A', email: ' ' }] };
    await sandbox.control('next', { path: 'getPans', body: pans });
    expect(await fetchDetails()).toMatchObject({
      success: true,
      pan: 'AGTPN6037Q',
      userKycData: { pan: 'AGTPN6037Q' },
      onboardingState: { allDocUploadedForThirdParty: true },
      transactionState: { obUserApproved: true },
    });
    expect(
      checkpointRequests().map(({ headers, body }) => [headers.get('x-product'), body]),
    ).toEqual([
      [null, expect.objectContaining({ product: 'zefbonds', path: 'thirdPartyOnboarding' })],
      ['zefbonds:godavari1', expect.objectContaining({ skipCache: true, path: 'obUserTxn' })],
    ]);
  });

  test('is "NEW" without a PAN, and no checkpoints are requested', async () => {
    await sandbox.signIn('9000000001');
    expect(await fetchDetails()).toMatchObject({ success: true, pan: '', currentUserState: 'NEW' });
    expect(checkpointRequests()).toEqual([]);
  });

  test('rejects with the partial details when a request fails', async () => {
    await sandbox.signIn(MEERA);
    await sandbox.control('next', { path: 'checkpoints/status', status: 500 });
    await expect(fetchDetails()).rejects.toMatchObject({
      success: false,
      pan: 'AGTPN6037Q',
      error: { response: { status: 500 } },
    });
  });
});
