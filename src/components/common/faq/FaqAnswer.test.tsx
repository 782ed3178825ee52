/*
 * Presses the links of a real support answer, with the opening of URLs mocked, and checks which
 * URL each one asks for.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FAQs } from '@/constants/faqs/legacy/faqs';
import { openUrl } from '@/platform/links';
import { SUPPORT_EMAIL } from '@/settings/company';
import { FaqAnswer } from './FaqAnswer';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(() => Promise.resolve()) }));

/**
 * Relies on the contact details being the last answer of the last section. Reordering the FAQs
 * breaks the lookups below.
 */
const support = FAQs.at(-1)?.answer.at(-1)?.answer ?? '';

test('opens phone and mail links, and ignores a failure to open one', async () => {
  await render(<FaqAnswer answer={support} />);

  jest.mocked(openUrl).mockRejectedValueOnce(new Error('no dialler'));
  await fireEvent.press(screen.getByText('+91 2200000001'));
  expect(openUrl).toHaveBeenLastCalledWith('tel:+912200000001');

  await fireEvent.press(screen.getByText(SUPPORT_EMAIL));
  expect(openUrl).toHaveBeenLastCalledWith(`mailto:${SUPPORT_EMAIL}`);

  // Plain text isn't pressable, so the count stays at two.
  await fireEvent.press(screen.getByText(/Call us on/));
  expect(openUrl).toHaveBeenCalledTimes(2);
});
