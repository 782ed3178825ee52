import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackChevron } from '@/components/common/headers/BackChevron';
import { NoWebAppView } from '@/components/common/NoWebAppView';
import { LoadingView } from '@/components/common/StateViews';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { WebPageView } from '@/components/common/WebPageView';
import { useRequest } from '@/hooks/useRequest';
import { getWebUrl } from '@/http/endPoint';
import { platformName } from '@/platform/platformName';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { originOf } from '@/platform/views/webUrl';
import { clearCookies } from '@/platform/webData';
import { launchUrl, parseGoBack } from '@/services/webApp';
import { useAppSelector } from '@/store/store';
import { GlobalColors, Radius, Space } from '@/theme/tokens';

const TITLE = 'RFQ Investment';

interface Props {
  visible: boolean;
  product: string;
  productType?: string;
  onClose(): void;
}

/** An asset's page in the bonds web app, where members of its RFQ group request a quote. */
export function RfqWebViewModal({ visible, ...page }: Props) {
  return (
    <PageLayer isOpen={visible} label={TITLE} onBack={page.onClose}>
      <ClearOfKeyboard style={styles.page}>
        <View style={styles.frame}>
          <View style={styles.header}>
            <BackChevron onPress={page.onClose} />
          </View>
          {visible && <AssetPage {...page} />}
        </View>
      </ClearOfKeyboard>
    </PageLayer>
  );
}

function AssetPage({ product, productType = 'bonds', onClose }: Omit<Props, 'visible'>) {
  const navigation = use(NavigationContext);
  const token = useAppSelector(({ session }) => session.session?.token);
  // The page waits for this, or its new sign-in cookie could be cleared too.
  const cookieReset = useRequest(clearCookies, [], { enabled: platformName === 'ios' });

  useEffect(() => navigation?.setOptions({ title: TITLE }), [navigation]);

  if (!token) return null;
  const webBase = getWebUrl();
  const route = `dazodazizaz-asset/${productType}/${product}?isSourceApp=true`;
  const uri = launchUrl(webBase, route, token);

  if (!webBase) return <NoWebAppView />;
  if (cookieReset.isLoading) return <LoadingView />;
  return (
    <WebPageView
      title="Request for quote"
      uri={uri}
      isPrivate
      userAgent={USER_AGENTS.transaction}
      origins={[originOf(webBase)]}
      onMessage={(message) => parseGoBack(message) && onClose()}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  frame: {
    flex: 1,
    margin: Space.S3,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.M,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', paddingVertical: Space.S5 },
});
