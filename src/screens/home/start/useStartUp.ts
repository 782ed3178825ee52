import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/store/store';
import type { HomeData } from './homeData';
import { startUp } from './startUp';

/** Runs the start-up sequence on mount and returns the data it loads. */
export function useStartUp(): HomeData & { userType: string } {
  const navigation = useNavigation();
  const [data, setData] = useState<HomeData>({ thirdPartyData: null });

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
  const userType = useAppSelector(({ session }) => session.session?.userType ?? '');
  return { ...data, userType, thirdPartyData: tpdData ?? data.thirdPartyData };
}
