import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService, navigationRef } from '@/platform/navigation';
import type { RouteParams } from '@/services/routeParams';
import { openRoute } from '@/testing/openRoute';
import { previewPages } from './previewPages';

jest.useFakeTimers();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const finishSlide = () => act(() => jest.advanceTimersByTimeAsync(600));

async function openPreview(params?: RouteParams['Preview']) {
  await openRoute('LandingScreen');
  await act(async () => navigationRef.navigate('Preview', params));
}

test('pages forward from the given step, one page per slide, and leaves from the last', async () => {
  const tpdData = { ifscCode: 'SAHB0000123', bankName: '' };
  await openPreview({ tpdData, userDocs: [], initialStep: 'ADDRESS_VERIFICATION' });
  await screen.findByText('Address verified successfully');
  press('Next');
  press('Next');
  await finishSlide();
  expect(screen.getByLabelText('IFSC Code')).toHaveDisplayValue('SAHB0000123');
  expect(screen.getByLabelText('Bank Name')).toHaveDisplayValue('--');

  press('Next');
  await finishSlide();
  press('Back');
  expect(NavigationService.getCurrentScreen()).toBe('LandingScreen');
});

test('says so when it is opened without details', async () => {
  await openPreview();
  expect(await screen.findByText('No data available')).toBeOnTheScreen();
});

test.each([
  ['approval_pending', 'ID Number'],
  ['requested', 'Address Line 1'],
])('with DigiLocker at %s, the name is followed by "%s"', (status, label) => {
  const digioKyc = { status, aadhar: { id_number: 'XXXXXXXX1234' } };
  expect(previewPages({ digioKyc }, [])[1]?.fields[1]?.label).toBe(label);
});
