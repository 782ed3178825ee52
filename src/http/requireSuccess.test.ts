import { HttpError } from './HttpError';
import { requireSuccess } from './requireSuccess';

const respond = (data: object) => Promise.resolve({ data });

test.each([
  [{ success: false, message: 'Sold out' }, {}, 'Sold out'],
  [{ success: false, msg: 'Sold out' }, { allowMissingFlag: true }, 'Sold out'],
  [{ success: false, message: 1 }, { fallback: 'No price' }, 'No price'],
  [{}, {}, 'Something went wrong. Please try again later.'],
])('%j is a refusal', async (body, options, message) => {
  const result = requireSuccess(respond(body), options);
  await expect(result).rejects.toBeInstanceOf(HttpError);
  await expect(result).rejects.toMatchObject({ code: 'refused', message });
});

test.each([
  [{ success: true, data: 7 }, {}],
  [{ data: 7 }, { allowMissingFlag: true }],
])('%j is passed on', async (body, options) => {
  await expect(requireSuccess(respond(body), options)).resolves.toBe(body);
});
