import {
  dictionary,
  flag,
  list,
  number,
  oneOf,
  record,
  required,
  row,
  type Schema,
  text,
  textOrNumber,
} from './schema';

const offer = record({ code: required(text), rate: number, tags: list(text) });

test.each<[string, Schema<unknown>, unknown, unknown]>([
  ['numeric text becomes a number', list(number), ['7.5', 0, '', 'NA', null, true], [7.5, 0]],
  [
    'an id keeps its zeros, a number becomes text',
    list(text),
    ['007', 7, '', {}],
    ['007', '7', ''],
  ],
  ['text or number is unchanged', list(textOrNumber), ['40', 40, null], ['40', 40]],
  ['"false" is not a flag', list(flag), [false, 'false', 0], [false]],
  ['oneOf drops other values', list(oneOf('live')), ['live', 'draft'], ['live']],
  ['an object is not a list', list(text), { 0: 'a' }, undefined],
  ['a list is not a record', record({}), [], undefined],
  ['a row keeps its columns', row(number), [1, null, 'NA', '4'], [1, null, null, 4]],
  ['a dictionary drops invalid entries', dictionary(number), { a: '1', b: null }, { a: 1 }],
  ['invalid fields are removed', offer, { code: 'A', rate: null, tags: 'new' }, { code: 'A' }],
  ['unlisted fields pass through', offer, { code: 'A', note: null }, { code: 'A', note: null }],
  ['a record needs its required fields', list(offer), [{ rate: 1 }, { code: 1 }], [{ code: '1' }]],
])('%s', (_, schema, value, expected) => {
  expect(schema(value)).toStrictEqual(expected);
});
