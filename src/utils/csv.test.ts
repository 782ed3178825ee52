import { toCsv } from './csv';

test('quotes what would break a line, and gives every row every field', () => {
  const rows = [
    { name: 'Rao, Asha', note: 'says "hi"' },
    { name: 'Ravi', amount: 0, note: null },
  ];
  expect(toCsv(rows)).toBe('name,note,amount\r\n"Rao, Asha","says ""hi""",\r\nRavi,,0\r\n');
});
