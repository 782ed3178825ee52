import type { AxiosResponse } from 'axios';
import { HttpError } from '@/http/HttpError';
import { orNone } from './orNone';

const NONE = { success: true };
const failure = (status: number, data: unknown) =>
  Promise.reject(new HttpError('status', { status, headers: {}, data }));
const response = (data: unknown, status = 200) =>
  Promise.resolve({ status, data } as AxiosResponse<unknown>);

test.each([
  ['a 204', response({}, 204)],
  ['a 404', failure(404, { message: 'Customer not found' })],
  ['a 404 without a body', failure(404, '')],
  ['a 400', failure(400, { message: 'User not found' })],
  ['a refusal', response({ success: false, message: 'No data found' })],
  ['a refusal about the user', response({ success: false, msg: "User doesn't exist" })],
])('%s says that the user has nothing yet', async (_, request) => {
  expect((await orNone(request)).data).toEqual(NONE);
});

test('other refusals and failures say nothing of the user', async () => {
  const refusal = { success: false, message: 'Something went wrong. Please try again later.' };
  expect((await orNone(response(refusal))).data).toBe(refusal);
  await expect(orNone(failure(404, '<h1>Not found</h1>'))).rejects.toThrow();
  await expect(orNone(failure(400, refusal))).rejects.toThrow();
  await expect(orNone(failure(500, { message: 'No data found' }))).rejects.toThrow();
});
