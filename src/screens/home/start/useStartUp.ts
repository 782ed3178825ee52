import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { HomeData } from './homeData';
import { startUp } from './startUp';

/** Starts the app for the user who is signed in, and holds what that brings. */
export function useStartUp(): HomeData {
  const navigation = useNavigation();
  const [data, setData] = useState<HomeData>({
    userType: '',
    thirdPartyData: null,
    appConf: null,
  });

  const start = useEffectEvent(() =>
    startUp({
      show: (found) => setData((known) => ({ ...known, ...found })),
      confirmContact: (session) =>
        navigation.navigate('UpdateContactDetailsScreen', {
          session,
          action: session.verified ? 'VERIFY_PHONE' : 'VERIFY_EMAIL',
        }),
    }),
  );
  useEffect(() => void start(), []);

  return data;
}
