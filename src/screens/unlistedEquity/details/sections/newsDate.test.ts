import dayjs from 'dayjs';
import { newsDate } from './newsDate';

const NOW = dayjs('2027-03-20 12:00');
const time = (text: string) => dayjs(text).valueOf();

test.each([
  [String(time('2027-03-17 12:00')), '3 days ago'],
  [time('2027-03-05 13:00'), '15 days ago'],
  [time('2027-03-05 12:00'), '05 Mar 2027'],
  [time('2027-04-09 12:00'), 'in 20 days'],
  ['soon', ''],
  ['', ''],
  [undefined, ''],
])('the date %s reads "%s"', (publishDate, text) => {
  expect(newsDate(publishDate, NOW)).toBe(text);
});
