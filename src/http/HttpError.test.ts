import { failureText, HttpError } from './HttpError';

test.each([
  [new HttpError('network'), /^Unable to connect/],
  [new HttpError('timeout'), /^This is taking too long/],
  [new HttpError('status', { status: 500, headers: {}, data: { message: 'Oops' } }), /^Not saved$/],
  [new Error('Unexpected'), /^Not saved$/],
])('only a connection that fails replaces the text for a failure: %s', (error, text) => {
  expect(failureText(error, 'Not saved')).toMatch(text);
});
