/*
 * Checks how answers from the server are turned into plain text, and how the accordion behaves on
 * an ordinary screen and on the referral screen. The two screens get the same data, so the
 * differences come from the props alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { answerText } from './answerText';
import { FaqComponent } from './FaqComponent';

/**
 * The spaces and tags are deliberate test input: the tests look for "How?" and "By UPI" without
 * them.
 */
const FAQS = [
  { section: 'Buying', content: [{ ques: ' How? ', ans: 'By <b>UPI</b>' }] },
  {
    section: 'Friends',
    content: [{ ques: 'And friends?', ans: 'See our referral program. <br>' }],
  },
];

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// Bars vanish but line breaks stay, and angle brackets that don't form a tag are kept as text.
test.each([
  ['Needs a <b>PAN</b> and <a href="x">more</a>. ', 'Needs a PAN and more.'],
  ['First.|Second.\n|Third.', 'First.Second.\nThird.'],
  ['2 <> 3 < 4', '2 <> 3 < 4'],
  [undefined, ''],
])('the answer %j reads %j', (answer, text) => {
  expect(answerText(answer)).toBe(text);
});

test('sections expand to show questions, and questions to show answers', () => {
  render(<FaqComponent faqs={FAQS} />);
  expect(screen.getByRole('heading', { name: 'Frequently Asked Questions' })).toBeOnTheScreen();
  expect(screen.queryByText('How?')).toBeNull();
  press('Buying');
  press('How?');
  expect(screen.getByText('By UPI')).toBeOnTheScreen();
  press('How?');
  expect(screen.queryByText('By UPI')).toBeNull();
});

test('the referral screen lists all questions, and links to its referral section', () => {
  const setSection = jest.fn();
  render(<FaqComponent isGeneral screen="referralScreen" faqs={FAQS} setSection={setSection} />);
  expect(screen.getByRole('heading', { name: 'FAQs' })).toBeOnTheScreen();
  expect(screen.queryByText('Friends')).toBeNull();
  press('And friends?');
  // The answer's mention of the referral program makes the screen show its own text, with a link,
  // in place of the supplied one.
  expect(screen.getByText(/^Yes, we do have a referral program/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: /Refer Tab/ }));
  expect(setSection).toHaveBeenCalledWith('referral');
});
