import { useEffect } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { NavigationService } from '@/platform/navigation';
import type { RouteName } from '@/services/routeParams';

const SIGN_UP_SCREENS: readonly RouteName[] = [
  'UpdateContactDetailsScreen',
  'VerifyOtpScreen',
  'EmailOtpScreen',
  'LoginQuestionsScreen',
];

/** Disables the hardware back button on the sign-up screens, also on those pushed on top of this one. */
export function useDisableHardwareBack(): void {
  useEffect(
    () =>
      onHardwareBack(() =>
        SIGN_UP_SCREENS.some((name) => name === NavigationService.getCurrentScreen()),
      ),
    [],
  );
}
