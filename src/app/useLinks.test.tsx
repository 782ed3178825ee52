import { act } from '@testing-library/react-native';
import { NavigationService } from '@/platform/navigation';
import { showToast } from '@/platform/toast';
import { setLocked } from '@/services/session/access';
import { ENVIRONMENTS } from '@/settings/environments';
import { openRoute } from '@/testing/openRoute';

declare const device: { openLink(link: string): void };

jest.mock('@/platform/toast');

test('only a link to a page that exists nowhere is said to be missing', async () => {
  await openRoute('ContactUs', { as: '9000000002' });
  setLocked(false);
  const follow = (link: string) => act(async () => device.openLink(link));

  // Its user is signed in already.
  await follow(`${ENVIRONMENTS.PROD.web}login?ref_code=ASHA`);
  await follow(ENVIRONMENTS.PROD.web);
  await follow('dazodazizaz://terms-of-use');
  expect(NavigationService.getCurrentScreen()).toBe('TnCScreen');
  expect(showToast).not.toHaveBeenCalled();

  await follow('dazodazizaz://no-such-page');
  expect(showToast).toHaveBeenCalledTimes(1);
});
