import { listOf, recordOf } from './readers';

test('a value of an unexpected type is read as empty', () => {
  for (const value of [null, undefined, 'Bad gateway', 502]) {
    expect(listOf(value)).toEqual([]);
    expect(recordOf(value)).toEqual({});
  }
  expect(listOf({ message: 'No bonds' })).toEqual([]);
  expect(recordOf(['bond'])).toEqual({});
  expect(listOf(['bond'])).toEqual(['bond']);
  expect(recordOf({ name: 'bond' })).toEqual({ name: 'bond' });
});
