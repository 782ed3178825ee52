import { listOf, recordOf } from './readers';

test('an answer of another kind than expected counts as empty', () => {
  for (const value of [null, undefined, 'Bad gateway', 502]) {
    expect(listOf(value)).toEqual([]);
    expect(recordOf(value)).toEqual({});
  }
  expect(listOf({ message: 'No bonds' })).toEqual([]);
  expect(recordOf(['bond'])).toEqual({});
  expect(listOf(['bond'])).toEqual(['bond']);
  expect(recordOf({ name: 'bond' })).toEqual({ name: 'bond' });
});
