import { readdirSync, readFileSync } from 'node:fs';
import { storage } from '@/platform/storage';
import { showResultToast } from '@/platform/toast';
import { resumeJournals } from '@/services/journal/createJournal';
import { JOURNAL_KEY } from '@/services/journal/entries';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { isolateEachTest } from '@/testing/walkFlow';
import './journals';

jest.mock('@/platform/toast');
isolateEachTest();

test('who stays on home is told how a bid and an application have ended that outlasted the app', async () => {
  const { control, signIn } = startSandbox();
  const session = await signIn('9000000009');
  store.dispatch(setSession(session));
  const startedAt = Date.now();
  const entry = { userId: session.userId, startedAt, expiresAt: startedAt + 60 * 60_000 };
  const bid = { assetCode: 'nilgiriipo1', issue: 'Nilgiri', isOnline: true, knownOrderIds: [] };
  const stored = [
    { ...entry, id: 'bid', kind: 'ipoBid', stage: 'placing', ...bid },
    { ...entry, id: 'application', kind: 'usAccount', stage: 'applying', reason: '' },
  ];
  await storage.setItem(JOURNAL_KEY, JSON.stringify(stored));
  const respond = (path: string, data: object) =>
    control('next', { path, body: { success: true, data } });
  await respond('pg/timeline', [{ orderId: 'B1', status: 'Bid pending' }]);
  await respond('kyc/status', { customerId: 'US1' });

  await resumeJournals();
  await jest.advanceTimersByTimeAsync(1000);
  const told = jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
  expect(told.sort()).toEqual([
    'Your account for US stocks is ready.',
    expect.stringMatching(/^Your bid for Nilgiri has been submitted/),
  ]);
});

test('every journal is listed, or its orders would be forgotten at a start', () => {
  const read = (file: string) => readFileSync(`src/${file}`, 'utf8');
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const journals = files.filter(
    (file) => /(?<!\.test)\.tsx?$/.test(file) && /= createJournal\b/.test(read(file)),
  );
  const imports = read('screens/home/start/journals.ts').matchAll(/^import '@\/(.+)';$/gm);
  const listed = [...imports].map(([, path]) => `${path}.ts`);
  expect(listed.sort()).toEqual(journals.sort());
});
