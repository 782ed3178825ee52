import type { CheckpointResults, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { createSandbox } from '../app';

const MINUTE = 60_000;

let now: jest.SpyInstance<number>;
beforeEach(() => {
  now = jest.spyOn(Date, 'now');
});
afterEach(() => now.mockRestore());
const wait = (time: number) => {
  const later = Date.now() + time;
  now.mockReturnValue(later);
};

/** Somebody at the main API, known by a cookie. */
async function visit(phone: string, sandbox = createSandbox()) {
  const json = (body: unknown) => ({ method: 'POST', body: JSON.stringify(body) });
  const headers = { 'content-type': 'application/json' };
  const signedIn = await sandbox.request('/sandbox/sign-in', { ...json({ phone }), headers });
  const cookie = signedIn.headers.get('set-cookie') ?? '';

  const ask = (path: string, body?: object) =>
    sandbox.request(`/uat/main/${path}`, {
      ...(body && json(body)),
      headers: { ...headers, cookie, 'x-product': 'zefbonds:default' },
    });
  const read = async (path: string, body?: object) => (await ask(path, body)).json();
  return {
    sandbox,
    ask,
    read,
    details: async (): Promise<ThirdPartyData> => (await read('users/thirdpartyData')).data,
    documents: async (pan: string): Promise<UserDocument[]> =>
      (await read('users/getUserDocsWithPan', { pan })).data,
    remarks: async () => (await read('zefbonds/users/getPans')).data[0].rejectRemarks,
    checkpoints: async (): Promise<CheckpointResults> => {
      const checkpoints = ['obUserApproved', 'allDocUploadedForThirdParty'];
      return (await read('stats/checkpoints/status', { checkpoints })).results;
    },
    /** As phones do it: without token and cookie. */
    upload: async (type: string, name: string, who: { pan: string; email: string }) => {
      const body = new FormData();
      body.append('name', type);
      body.append('files', new File(['picture'], name, { type: 'image/png' }));
      const query = new URLSearchParams({ type, ...who });
      const address = `/uat/main/users/uploadDocs?${query}`;
      return (await sandbox.request(address, { method: 'POST', body })).json();
    },
  };
}

test('a KYC goes from the first PAN through a rejected document to its approval', async () => {
  const { read, details, documents, checkpoints, remarks, upload } = await visit('9000000001');
  const pan = 'AAAPI1234K';
  const who = { pan, email: 'ananya.iyer@mail.example' };
  const name = 'Ananya Iyer';
  const submit = () => read('zefbonds/users/processUserDocuments', {});
  expect(await details()).toMatchObject({ email: who.email, phone: '919000000001' });

  const dob = '01-02-1995';
  const checked = await read('digioEsign/getUserNameFromPan', { pan, dob, name });
  expect(checked.data).toEqual({ full_name: name, pan, status: 'valid' });
  await read('users/thirdpartyData', { pan, dob, name, productName: 'zefBonds' });
  await read('users/thirdpartyData', {
    ...{ gender: 'F', income: '2', residentialStatus: 'resident_individual' },
  });

  const { data } = await read('zefbonds/digio/onboarding/createKycRequest', { platform: 'app' });
  expect(data.kycRedirectionUrl).toMatch(/^http:\/\/127\.0\.0\.1\/.*\/KID\w+\//);
  await read('zefbonds/digio/onboarding/kycCallback/app?status=success&message=done');
  expect((await details()).digioKyc).toEqual({
    status: 'approval_pending',
    aadhar: { id_number: expect.stringMatching(/./) },
  });

  const account = { ifscCode: 'SAHB0000123', nameInBank: name, accountType: 'Savings Account' };
  const drop = (accountNumber: string) =>
    read('hyperverge/kyc/bank/pennydrop', { ...account, accountNumber });
  expect((await drop('123456780404')).success).toBe(false);
  expect((await details()).bankVerified?.status).toBe('verification failed');
  expect((await submit()).msg).toBe('Please add your bank account before you submit your KYC.');
  expect(await upload('bank', 'Blurred statement.png', who)).toEqual({ success: true });
  expect(await details()).toMatchObject({
    accountNumber: '123456780404',
    bankName: 'Sahyadri Bank',
    bankVerified: { status: 'verification under process' },
  });
  await read('users/thirdpartyData', { demat: 'IN12345678901234', dpName: 'Nilgiri Bank' });
  expect((await checkpoints()).allDocUploadedForThirdParty).toBe(false);
  expect(await submit()).toEqual({ success: true });
  expect(await checkpoints()).toEqual({
    obUserApproved: false,
    allDocUploadedForThirdParty: true,
  });

  wait(MINUTE);
  expect(await remarks()).toEqual([{ type: 'bank', remarks: expect.any(String) }]);
  expect((await submit()).success).toBe(false);
  await upload('bank', 'statement.png', who);
  expect(await remarks()).toEqual([]);
  expect((await documents(pan)).map(({ type }) => type)).toEqual(['pan', 'aadhaar', 'bank']);

  await submit();
  wait(MINUTE);
  expect((await checkpoints()).obUserApproved).toBe(true);
  expect((await details()).bankVerified?.status).toBe('verified');
});

test('documents can be read again by their owner alone', async () => {
  const { sandbox, ask, documents, upload } = await visit('9000000003');
  const who = { pan: 'AGTPN6037Q', email: 'meera.nair@mail.example' };
  await upload('address', 'flat.PNG', who);
  const names = (await documents(who.pan)).map(({ data }) => data);
  const files = await Promise.all(
    names.map((filename) => ask('users/v2/downloadDocs', { filename })),
  );
  const type = (file: Response) => file.headers.get('content-type');
  expect(files.map(type)).toEqual(['application/pdf', 'application/pdf', 'image/png']);
  expect(await files[2]?.text()).toBe('picture');

  const other = await visit('9000000004', sandbox);
  expect(await other.documents(who.pan)).toEqual([]);
  expect((await other.ask('users/v2/downloadDocs', { filename: names[2] })).status).toBe(404);
  const stranger = { pan: who.pan, email: 'arjun.mehta@mail.example' };
  expect((await upload('address', 'flat.png', stranger)).success).toBe(false);
});

test('a deleted account is gone, and its number free', async () => {
  const { sandbox, ask, read } = await visit('9000000001');
  expect(await read('users/delete', {})).toEqual({ success: true });
  expect((await ask('users/thirdpartyData')).status).toBe(401);
  const again = await sandbox.request('/uat/main/auth/register', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ cCode: '91', mobile: '9000000001', captchaToken: 'token' }),
  });
  expect(await again.json()).toEqual({ success: true, otp: true });
});
