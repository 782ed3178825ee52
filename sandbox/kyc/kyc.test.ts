import type { CheckpointResults, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { createSandbox } from '../app';

const MINUTE = 60_000;

let now: jest.SpyInstance<number>;
beforeEach(() => {
  now = jest.spyOn(Date, 'now');
});
afterEach(() => now.mockRestore());
const advanceClock = (ms: number) => {
  const later = Date.now() + ms;
  now.mockReturnValue(later);
};

/** A client of the main API, signed in by cookie. */
async function signInAs(phone: string, sandbox = createSandbox()) {
  const json = (body: unknown) => ({ method: 'POST', body: JSON.stringify(body) });
  const headers = { 'content-type': 'application/json' };
  const signedIn = await sandbox.request('/sandbox/sign-in', { ...json({ phone }), headers });
  const cookie = signedIn.headers.get('set-cookie') ?? '';

  const request = (path: string, body?: object) =>
    sandbox.request(`/uat/main/${path}`, {
      ...(body && json(body)),
      headers: { ...headers, cookie, 'x-product': 'zefbonds:default' },
    });
  const read = async (path: string, body?: object) => (await request(path, body)).json();
  return {
    sandbox,
    request,
    read,
    details: async (): Promise<ThirdPartyData> => (await read('users/thirdpartyData')).data,
    documents: async (pan: string): Promise<UserDocument[]> =>
      (await read('users/getUserDocsWithPan', { pan })).data,
    remarks: async () => (await read('zefbonds/users/getPans')).data[0].rejectRemarks,
    checkpoints: async (): Promise<CheckpointResults> => {
      const checkpoints = ['obUserApproved', 'allDocUploadedForThirdParty'];
      return (await read('stats/checkpoints/status', { checkpoints })).results;
    },
    /** Like the native app, uploads without token or cookie. */
    upload: async (type: string, name: string, owner: { pan: string; email: string }) => {
      const body = new FormData();
      body.append('name', type);
      body.append('files', new File(['picture'], name, { type: 'image/png' }));
      const query = new URLSearchParams({ type, ...owner });
      const url = `/uat/main/users/uploadDocs?${query}`;
      return (await sandbox.request(url, { method: 'POST', body })).json();
    },
  };
}

test('a KYC goes from the first PAN through a rejected document to its approval', async () => {
  const { read, details, documents, checkpoints, remarks, upload } = await signInAs('9000000001');
  const pan = 'AAAPI1234K';
  const owner = { pan, email: 'ananya.iyer@mail.example' };
  const name = 'Ananya Iyer';
  const submit = () => read('zefbonds/users/processUserDocuments', {});
  expect(await details()).toMatchObject({ email: owner.email, phone: '919000000001' });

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
  expect(await upload('bank', 'Blurred statement.png', owner)).toEqual({ success: true });
  await read('users/thirdpartyData', { bankVerified: { status: 'verification under process' } });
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

  advanceClock(MINUTE);
  expect(await remarks()).toEqual([{ type: 'bank', remarks: expect.any(String) }]);
  expect((await submit()).success).toBe(false);
  await upload('bank', 'statement.png', owner);
  expect(await remarks()).toEqual([]);
  expect((await documents(pan)).map(({ type }) => type)).toEqual(['pan', 'aadhaar', 'bank']);

  await submit();
  advanceClock(MINUTE);
  expect((await checkpoints()).obUserApproved).toBe(true);
  expect((await details()).bankVerified?.status).toBe('verified');
});

test('a rejected demat number stays rejected until another one is saved', async () => {
  const { read, details, remarks, upload } = await signInAs('9000000007');
  const { pan = '', email = '' } = await details();
  const submit = () => read('zefbonds/users/processUserDocuments', {});
  const save = (demat: string) => read('users/thirdpartyData', { demat });
  await upload('bank', 'statement.png', { pan, email });
  await save('IN30021412340404');
  await submit();
  advanceClock(MINUTE);

  await save('IN30021412340404');
  expect(await remarks()).toEqual([{ type: 'demat', remarks: expect.any(String) }]);
  expect((await submit()).success).toBe(false);
  await save('IN30021412345678');
  expect(await submit()).toEqual({ success: true });
});

test('only the owner can download a document', async () => {
  const { sandbox, request, documents, upload } = await signInAs('9000000003');
  const owner = { pan: 'AGTPN6037Q', email: 'meera.nair@mail.example' };
  await upload('address', 'flat.PNG', owner);
  const names = (await documents(owner.pan)).map(({ data }) => data);
  const files = await Promise.all(
    names.map((filename) => request('users/v2/downloadDocs', { filename })),
  );
  const type = (file: Response) => file.headers.get('content-type');
  expect(files.map(type)).toEqual(['application/pdf', 'application/pdf', 'image/png']);
  expect(await files[2]?.text()).toBe('picture');

  const other = await signInAs('9000000004', sandbox);
  expect(await other.documents(owner.pan)).toEqual([]);
  expect((await other.request('users/v2/downloadDocs', { filename: names[2] })).status).toBe(404);
  const stranger = { pan: owner.pan, email: 'arjun.mehta@mail.example' };
  expect((await upload('address', 'flat.png', stranger)).success).toBe(false);
});

test('deleting an account ends its session and frees its number', async () => {
  const { sandbox, request, read } = await signInAs('9000000001');
  expect(await read('users/delete', {})).toEqual({ success: true });
  expect((await request('users/thirdpartyData')).status).toBe(401);
  const again = await sandbox.request('/uat/main/auth/register', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ cCode: '91', mobile: '9000000001', captchaToken: 'token' }),
  });
  expect(await again.json()).toEqual({ success: true, otp: true });
});
