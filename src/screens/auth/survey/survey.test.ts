/*
 * Checks the pure survey functions without rendering: parsing of untrusted configuration, toggling
 * of answers, and detection of the loan answer.
 */
import { choose, needsLoan, type Question, readPages } from './survey';

/**
 * The empty `eventName` is what `readPages` fills in when the field is missing.
 */
const answer = (val: string, checked = false) => ({ val, checked, eventName: '' });

test.each([
  ['nothing', undefined, []],
  ['a value that is not a list', { qId: 1 }, []],
  ['a page without questions', [[]], [[]]],
  ['malformed pages and questions', [7, [null, 'text', { question: 'Why?' }]], [[], []]],
  [
    'answers without a text, and fields that are missing',
    [[{ qId: 7, question: 'Why?', answers: [{ val: 'Yes', checked: true }, {}, null] }]],
    [[{ qId: 7, question: 'Why?', multiselect: false, answers: [answer('Yes', true)] }]],
  ],
])('reads %s', (_, configured, pages) => {
  // Malformed pages stay as empty pages, while questions left without answers disappear: 7 becomes
  // [], and so does the page whose "Why?" has no answers.
  expect(readPages(configured)).toEqual(pages);
});

/**
 * Each letter of `chosen` selects one answer, so "AC" checks A and C and leaves B.
 */
const question = (multiselect: boolean, chosen: string): Question => ({
  qId: 1,
  question: 'Why?',
  multiselect,
  answers: ['A', 'B', 'C'].map((val) => answer(val, chosen.includes(val))),
});

// The second row shows that a single choice can be taken back, leaving the question unanswered.
test.each([
  ['one', 'A', 'B', 'B'],
  ['one', 'A', 'A', ''],
  ['several', 'A', 'C', 'AC'],
  ['several', 'AC', 'A', 'C'],
])('%s of "%s" chosen, a press on %s leaves "%s"', (kind, chosen, val, left) => {
  const isMulti = kind === 'several';
  expect(choose(question(isMulti, chosen), val)).toEqual(question(isMulti, left));
});

test('only the first answer to the first question can signal a loan', () => {
  const why = { ...question(true, ''), answers: [answer('I NEED a loan', true)] };
  const other = question(true, 'A');
  // The loan answer is checked here too, but A comes before it among the chosen answers, so it
  // doesn't count.
  const both = { ...why, answers: [...other.answers, ...why.answers] };
  expect([[why], [other, why], [both], []].map(needsLoan)).toEqual([true, false, false, false]);
});
