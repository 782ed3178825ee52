import type { UnknownAction } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from './openRoute';

/** Opens the KYC wizard over the landing screen, after `moves` have been applied to the user's KYC. */
export async function openKyc(phone: string, ...moves: UnknownAction[]) {
  store.dispatch(clearAllReducers());
  const opened = await openRoute('LandingScreen', { as: phone });
  await act(() => store.dispatch(fetchKYCState()));
  await act(async () => {
    for (const move of moves) store.dispatch(move);
    navigationRef.navigate('UserKyc');
  });
  await opened.screen.findByLabelText('Close KYC');
  return opened;
}
