/*
 * Shows one of two web app pages, chosen by the `endpoint` param, at a launch address that carries
 * the session token. There are two ways out: the header chevron and the hardware key run `goBack`,
 * which follows the route params, while a request from the page runs `leavePage`, which ignores
 * them.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { BackChevron } from '@/components/common/headers/BackChevron';
import { NoWebAppView } from '@/components/common/NoWebAppView';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { getWebEndPoint } from '@/http/endPoint';
import { onHardwareBack } from '@/platform/hardwareBack';
import type { RouteOf, RouteParams } from '@/services/routeParams';
import { launchUrl } from '@/services/webApp';
import { WEB_APP_ROUTES } from '@/settings/links';
import { useAppSelector } from '@/store/store';
import { GlobalColors } from '@/theme/tokens';
import { ProfileWebPage } from './ProfileWebPage';

/** The user's profile or document vault in the web app, signed in. */
export function ProfileWebViewScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { params } = useRoute<RouteOf<'ProfileWebViewScreen' | 'DocVault'>>();
  const { endpoint, bondCode, assetCode, segment } = params ?? {};
  const token = useAppSelector(({ session }) => session.session?.token);
  const isFocused = useIsFocused();
  const [hasLoadFailed, setHasLoadFailed] = useState(false);

  const isVault = endpoint === WEB_APP_ROUTES.vault;
  const title = isVault ? 'Create Account' : 'My Profile';

  // `navigate` would push a page that isn't in the stack yet, and back would loop between the two.
  function goBack() {
    // The most specific target wins: bond, then asset, then segment. `merge` keeps the params that
    // the details screen already has and adds `refresh`.
    if (bondCode) {
      navigation.popTo('BondDetailsScreen', { refresh: true, bondCode }, { merge: true });
    } else if (assetCode) {
      navigation.popTo('MldAssetDetailsScreen', { refresh: true, assetCode }, { merge: true });
    } else if (segment) {
      navigation.popTo('HomeScreen', { segment });
    } else {
      navigation.goBack();
    }
  }

  function leavePage(destination: string) {
    // A request that arrives after the page was left, or while another screen covers it, is
    // dropped.
    if (!navigation.isFocused()) return;
    if (destination.toLowerCase() !== 'dashboard') navigation.goBack();
    else navigation.popTo('HomeScreen', { segment: 'unlistedEquities' });
  }

  // Sees the params of the latest render, so the effects below needn't run again whenever `goBack`
  // is recreated.
  const onBack = useEffectEvent(goBack);
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerLeft: () => <BackChevron onPress={() => onBack()} /> });
  }, [navigation, title]);

  useEffect(() => {
    // A covered screen stays mounted, so the listener is tied to focus and not to mounting.
    if (!isFocused) return;
    return onHardwareBack(() => {
      onBack();
      // Marks the press as handled; otherwise the default back action would follow.
      return true;
    });
  }, [isFocused]);

  function content() {
    if (!token) return null;
    const route = isVault ? WEB_APP_ROUTES.vault : WEB_APP_ROUTES.profile;
    // The address is also the page's key, so a new token or server mounts a fresh page.
    const uri = launchUrl(getWebEndPoint(), route, token);
    if (!uri) return <NoWebAppView />;
    // The failed page is unmounted here, so a retry starts again from the launch address.
    if (hasLoadFailed) return <FailedView onRetry={() => setHasLoadFailed(false)} />;
    return (
      <ProfileWebPage
        key={uri}
        title={title}
        launchUrl={uri}
        onLeave={leavePage}
        onLoadError={() => setHasLoadFailed(true)}
      />
    );
  }

  return (
    <Screen hasHeader scrolls={false} background={GlobalColors.white}>
      {content()}
    </Screen>
  );
}
