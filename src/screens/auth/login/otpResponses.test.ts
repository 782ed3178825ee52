import { readLogin, readSignUp, refusalOf } from './otpResponses';

const text = (substring: string) => ({ refusal: expect.stringContaining(substring) });

test.each([
  [{ otp: true }, 'sent', 'sent'],
  [{ otp: true, message: 8 }, 'sent', 'sent'],
  [{ sendOtp: true }, 'sent', text('try later')],
  [{ message: 2 }, 'registered', text('try later')],
  [{ message: 5 }, text('re-check'), text('try later')],
  [{ message: '8' }, text('exceeded'), text('exceeded')],
  [{ message: 9, data: 'Closed' }, text('Closed'), text('Closed')],
  [{ message: '9', data: 'Closed' }, text('try later'), text('Closed')],
  [{ message: 9 }, text('try later'), text('Something went wrong')],
  [{}, text('try later'), text('try later')],
])('%j', (response, signUp, login) => {
  expect(readSignUp(response)).toEqual(signUp);
  expect(readLogin(response)).toEqual(login);
});

test.each([
  [{ message: 8 }, expect.stringContaining('exceeded')],
  [{ message: '8', data: 'Wait an hour' }, 'Wait an hour'],
  [{ message: 3, msg: 'Blocked' }, 'Blocked'],
  [{ message: 'Blocked' }, 'Blocked'],
  [{ message: '3', data: '' }, undefined],
])('the reason in %j is %s', (response, reason) => {
  expect(refusalOf(response)).toEqual(reason);
});
