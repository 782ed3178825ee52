import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SUBMITTED, sendForApproval } from '@/components/kyc/sendForApproval';
import { useAction } from '@/hooks/useAction';
import { waitSignedIn } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { showHome } from '@/services/showHome';

const RELOAD_DELAY_MS = 1500;

/** Where a user with a finished KYC starts investing. */
export const SHARES_TAB = { segment: 'unlistedEquities' } as const;

/** Submits the KYC, confirms it, reloads its state and leaves the screen. */
export function useSubmission() {
  const navigation = useNavigation();
  const [stage, setStage] = useState<'idle' | 'sending' | 'confirming' | 'reloading'>('idle');

  function close() {
    setStage('idle');
    // If the user has left meanwhile, going back would close another screen.
    if (!navigation.isFocused()) return;
    const below = navigation.getState()?.routes.at(-2);
    if (!below) showHome(SHARES_TAB);
    else if (below.name === 'HomeScreen') navigation.navigate('HomeScreen', SHARES_TAB);
    else navigation.goBack();
  }

  const [submit] = useAction(async () => {
    setStage('sending');
    if (!(await sendForApproval())) return setStage('idle');
    if (navigation.isFocused()) setStage('confirming');
    else showResultToast('success', SUBMITTED);
    if (!(await waitSignedIn(RELOAD_DELAY_MS))) return;
    setStage('reloading');
    await reloadAfterKycChange();
    close();
  });

  return { stage, submit, close };
}
