import { useState } from 'react';
import { View } from 'react-native';
import type { ThirdPartyData } from '@/api/userRecords';
import { ChangeServerModal } from '@/components/staff/ChangeServerModal';
import { APP_VERSION } from '@/constants/appVersion';
import { useAction } from '@/hooks/useAction';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NavigationService } from '@/platform/navigation';
import { platformName } from '@/platform/platformName';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppSelector } from '@/store/store';
import { selectUnlistedEquities } from '@/store/unlistedEquities';
import { confirmDeletion, deleteAccount } from './deleteAccount';
import { logoutUser } from './logoutUser';
import { MenuRow } from './MenuRow';
import { type LocalAction, type MoreMenuEntry, moreMenu } from './moreMenu';
import { useCopyDetail } from './useCopyDetail';

interface Props {
  /** Null until it is loaded. */
  thirdPartyData: ThirdPartyData | null;
  firebaseInstallationId: string;
  requestReview(): void;
  setPortfolioType(type: string): void;
}

/** The More tab: account, help and legal links, and logout. */
export function MoreScreen({
  thirdPartyData,
  firebaseInstallationId,
  requestReview,
  setPortfolioType,
}: Props) {
  const copy = useCopyDetail();
  const { session: user, fcmToken } = useAppSelector(({ session }) => session);
  const unlistedEquityList = useAppSelector(selectUnlistedEquities);
  const blogUrl = useRemoteConfig('appConf')?.blogUrl;
  const [server] = useState(() => ZEF_ENDPOINT);
  const [isChoosingServer, setIsChoosingServer] = useState(false);

  const [runDeletion, isDeleting] = useAction(deleteAccount);

  /** All other rows open the screen that they name. */
  const handlers: Record<LocalAction, (() => void) | null> = {
    Logout: logoutUser,
    DeleteAccount: () => confirmDeletion(runDeletion),
    Version: null,
    RateUs: requestReview,
    ChangeServer: () => setIsChoosingServer(true),
    FirebaseAppInstanceId: () => copy(firebaseInstallationId),
    PushNotificationToken: () => copy(fcmToken),
  };
  const isLocalAction = (action: MoreMenuEntry['action']): action is LocalAction =>
    action in handlers;

  const handleAction = ({ label: title, uri, action, event }: MoreMenuEntry) => {
    if (event) AnalyticsService.logEvent({ eventName: event });
    if (isLocalAction(action)) handlers[action]?.();
    else if (action === 'ReferralScreen')
      NavigationService.navigate(action, { unlistedEquityList, setPortfolioType });
    else NavigationService.navigate(action, uri ? { uri, title } : undefined);
  };

  const rows = moreMenu({
    user,
    thirdPartyData,
    blogUrl: blogUrl ?? '',
    version: APP_VERSION,
    platform: platformName,
    server,
    installationId: firebaseInstallationId,
    pushToken: fcmToken,
  });

  return (
    <View>
      {rows.map((row) => (
        <MenuRow
          key={row.label}
          label={row.label}
          label1={row.label1}
          icon={row.icon}
          isProfile={row.action === 'Profile'}
          hasDivider={row.action !== 'Profile' && row !== rows.at(-1)}
          isBusy={row.action === 'DeleteAccount' && isDeleting}
          onPress={row.action === 'Version' ? undefined : () => handleAction(row)}
        />
      ))}
      <ChangeServerModal show={isChoosingServer} setShow={setIsChoosingServer} />
    </View>
  );
}
