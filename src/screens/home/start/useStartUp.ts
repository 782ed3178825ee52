import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/store/store';
import type { HomeData } from './homeData';
import { startUp } from './startUp';

/** Runs the start-up sequence on mount and returns the data it loads. */
export function useStartUp(): HomeData {
  const navigation = useNavigation();
  // The stored type, or the tabs would change under the user's finger once the profile has loaded.
  const storedType = useAppSelector(({ session }) => session.session?.userType ?? '');
  const [data, setData] = useState<HomeData>({ userType: storedType, thirdPartyData: null });

  const start = useEffectEvent(() =>
    startUp({
      update: (changes) => setData((previous) => ({ ...previous, ...changes })),
      confirmContact: (session) =>
        navigation.navigate('UpdateContactDetailsScreen', {
          session,
          action: session.verified ? 'VERIFY_PHONE' : 'VERIFY_EMAIL',
        }),
    }),
  );
  useEffect(() => void start(), []);

  // KYC saves reach only the store, so its details are newer than those loaded at start-up.
  const tpdData = useAppSelector(({ userKYC }) => userKYC.tpdData);
  return { ...data, thirdPartyData: tpdData ?? data.thirdPartyData };
}
