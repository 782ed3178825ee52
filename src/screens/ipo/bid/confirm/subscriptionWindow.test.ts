import dayjs from 'dayjs';
import { inIndia } from '@/utils/dates';
import { subscriptionWindow } from './subscriptionWindow';

const ISSUE = {
  openDate: '2027-03-02T10:00:00',
  closeDate: '2027-03-12T15:00:00',
  marketStartTime: '09:30',
  marketEndTime: '15:30',
};

test.each([
  ['02T09:59:59.999', {}, 'PRE_BOOK'],
  ['02T10:00:00.000', {}, 'BOOK_NOW'],
  ['05T09:29:59.999', {}, 'PRE_BOOK'],
  ['05T09:30:00.000', {}, 'BOOK_NOW'],
  ['05T15:30:59.000', {}, 'BOOK_NOW'],
  ['05T15:30:59.001', {}, 'PRE_BOOK'],
  ['12T15:00:00.000', {}, 'BOOK_NOW'],
  ['12T15:00:00.001', {}, 'DEAL_CLOSED'],
  ['12T00:00:00.001', { closeDate: '2027-03-12' }, 'DEAL_CLOSED'],
  ['05T12:00:00.000', { marketEndTime: undefined }, 'PRE_BOOK'],
  ['05T12:00:00.000', { openDate: undefined }, undefined],
  ['05T12:00:00.000', { closeDate: 'soon' }, undefined],
  ['01T12:00:00.000', { closeDate: undefined }, 'PRE_BOOK'],
  ['13T12:00:00.000', { openDate: undefined }, 'DEAL_CLOSED'],
])('on March %s, with %p: %s', (now, changes, expected) => {
  expect(subscriptionWindow({ ...ISSUE, ...changes }, dayjs(`2027-03-${now}`))).toBe(expected);
});

test.each([
  ['03:59:59', 'PRE_BOOK'],
  ['04:00:00', 'BOOK_NOW'],
])("the market's hours are India's: %s UTC is %s", (time, expected) => {
  const now = inIndia(Date.parse(`2027-03-05T${time}Z`));
  expect(subscriptionWindow(ISSUE, now)).toBe(expected);
});
