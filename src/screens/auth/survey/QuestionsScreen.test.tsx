/*
 * Drives the survey screen through the real route, with a sandbox that records requests and can be
 * told to fail the next one. `open` puts the questions into the store before the route opens, then
 * returns helpers to press answers by their text and to read the submitted feedback. Analytics
 * calls are watched through one spy shared by the tests, so it is cleared before each of them.
 */
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { onSessionExpired } from '@/http/expiredSession';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { AnalyticsService } from '@/services/AnalyticsService';
import { endSession } from '@/services/session/endSession';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

/**
 * Page one has a single-choice question, whose second answer is the one `needsLoan` looks for.
 * Page two mixes a multiple-choice and a single-choice question, and its answers have no event
 * names, so submitting it logs no answer events.
 */
const npsQuestions = [
  [
    {
      qId: 1,
      question: 'What for?',
      answers: [
        { val: 'Income', eventName: 'Income' },
        { val: 'I need a Loan', eventName: 'Loan' },
      ],
    },
  ],
  [
    { qId: 2, question: 'Which?', multiselect: true, answers: [{ val: 'Gold' }, { val: 'Bonds' }] },
    { qId: 3, question: 'How long?', answers: [{ val: 'A year' }, { val: 'For ever' }] },
  ],
];

const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
beforeEach(() => {
  logEvent.mockClear();
  jest.spyOn(Alert, 'alert').mockClear();
  jest.spyOn(console, 'error').mockReset();
});
// Storage outlives a test, so a session left in it would carry over to the next one.
afterEach(() => storage.clear());

/**
 * The default applies to undefined alone: `open(null)` really stores null, and the heading to wait
 * for is then "Welcome!".
 */
async function open(questions: unknown = npsQuestions) {
  store.dispatch(setAppData({ npsQuestions: questions }));
  const { screen, sandbox } = await openRoute('LoginQuestionsScreen', { as: '9000000001' });
  await screen.findByText(questions ? /looking for/ : 'Welcome!');
  const press = (name: string) => fireEvent.press(screen.getByText(name));
  // A function rather than a list, so that each call sees the requests made so far. Failed ones
  // count too.
  const answers = () =>
    sandbox.requests
      .filter(({ url }) => url.pathname.endsWith('nps/feedback'))
      .map(({ body }) => body);
  return { screen, sandbox, press, answers };
}

const expectScreen = (screen: string) =>
  waitFor(() => expect(NavigationService.getCurrentScreen()).toBe(screen));
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);

test('submits each page before showing the next, and goes home after the last', async () => {
  const { screen, sandbox, press, answers } = await open();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  press('Income');
  // The failure must leave the user on page one with nothing logged, since the screen moves on and
  // logs events after the submission has succeeded.
  await sandbox.control('next', { path: 'nps/feedback', status: 500 });
  press('Next');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());
  expect(answers()).toHaveLength(1);
  expect(events()).toEqual([]);

  press('Next');
  await screen.findByText('Which?');
  expect(events()).toEqual(['Income']);
  press('Bonds');
  // One of the two questions on this page is still unanswered.
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  press('Gold');
  press('A year');
  press('Done');
  await expectScreen('HomeScreen');
  // The first two bodies are the failed and the repeated submission of page one. Bonds was pressed
  // before Gold, but the feedback follows the order of the configured answers.
  expect(answers().slice(2)).toEqual(
    [
      { qId: 2, npsFeedback: ['Gold', 'Bonds'] },
      { qId: 3, npsFeedback: ['A year'] },
    ].map(({ qId, npsFeedback }) => ({
      qId,
      feedback: { npsFeedback, status: 'submitted', surveyDate: expect.any(Number) },
      token: expect.any(String),
    })),
  );
  const user = logEvent.mock.calls.find(([{ eventName }]) => eventName === 'POSITIVE_SIGNUP');
  expect(user?.[0].eventData).toMatchObject({ phone: '919000000001' });
  // The event data is made from the profile response, and the session token must not end up in
  // analytics.
  expect(user?.[0].eventData).not.toHaveProperty('token');
});

test('shows the no-loans sheet to a user who needs a loan', async () => {
  const { screen, press } = await open();
  press('I need a Loan');
  press('Next');
  await screen.findByText("Sorry, we don't offer loans.");
  expect(events()).toEqual(['Loan']);
  press('Logout');
  // The alert merely asks. The session goes on, so the sheet is still there for the next press.
  expect(Alert.alert).toHaveBeenCalledWith(
    'You will be logged out from your account',
    'Are you sure, you want to logout?',
    expect.anything(),
  );
  press('Explore Investment Opportunities');
  await expectScreen('HomeScreen');
  // This way out calls `showHome` directly and skips the profile reload that logs the sign-up
  // event.
  expect(events()).not.toContain('POSITIVE_SIGNUP');
});

test('resets the choices only when the questions change', async () => {
  const { screen, press } = await open();
  const configure = (questions?: unknown) =>
    act(() => store.dispatch(setAppData({ npsQuestions: questions })));
  press('Income');
  // Equal content in new objects, as after a refetch: the choice has to survive.
  configure(structuredClone(npsQuestions));
  expect(screen.getByRole('radio', { name: 'Income' })).toBeChecked();
  // Dropping page two changes the content, so the choice on page one is reset although its own
  // question is the same.
  configure(npsQuestions.slice(0, 1));
  expect(screen.getByRole('radio', { name: 'Income' })).not.toBeChecked();
});

test('without a configuration, the user goes on without questions', async () => {
  const { press } = await open(null);
  // A page without questions counts as answered, so the button is enabled from the start.
  press('Done');
  await expectScreen('HomeScreen');
});

test.each([
  ['a failed profile request still goes home', 'HomeScreen'],
  ['an expired session goes to login', 'LoginScreen'],
])('%s', async (_, destination) => {
  // One page without questions: nothing is submitted, and "Done" leads straight to the profile
  // request, which is the one made to fail.
  const { sandbox, press } = await open([[]]);
  onSessionExpired(endSession);
  if (destination === 'LoginScreen') await sandbox.control('expire', {});
  else await sandbox.control('next', { path: 'getUserEmail', status: 500 });
  press('Done');
  // Waiting for the logged error proves that the request did fail before the destination is
  // checked.
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  await expectScreen(destination);
});
