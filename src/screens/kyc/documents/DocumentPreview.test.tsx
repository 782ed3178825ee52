/*
 * Follows one row through a change of document and then into its preview, with downloads answered
 * by a mock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UserService } from '@/api/UserService';
import { DocumentPreview } from './DocumentPreview';

jest.mock('@/platform/localFile', () => ({ releaseFile: () => {} }));

const row = (data: string) => <DocumentPreview document={{ type: 'bank', pan: 'X', data }} />;

test('drops the file of a replaced document, and explains a protected PDF', async () => {
  // Base64 packs 3 bytes into 4 characters: 4096 characters are 3072 bytes, or 3 KB, and 8192 are
  // 6 KB.
  jest.spyOn(UserService, 'downloadUserDoc').mockImplementation(async (name) => ({
    docType: 'application/pdf',
    fileType: 'pdf',
    base64Uri: `data:application/pdf;base64,${'A'.repeat(name === 'old.pdf' ? 4096 : 8192)}`,
  }));
  render(row('old.pdf'));
  await screen.findByText('3 KB');
  screen.rerender(row('new.pdf'));
  // Until the new copy arrives, the row must not open the old one.
  expect(screen.getByRole('button')).toBeDisabled();
  await screen.findByText('6 KB');

  fireEvent.press(screen.getByRole('button', { name: 'Preview Bank-Proof.pdf' }));
  await screen.findByLabelText('Close preview');
  // The failure is passed to the PDF's callback by hand.
  const { onError } = screen.UNSAFE_getByProps({ fitPolicy: 0 }).props;
  act(() => onError(new Error('Password required or incorrect password.')));
  expect(screen.getByText('This PDF is password-protected and cannot be displayed.')).toBeTruthy();
});
