import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { shortTitle } from '@/components/common/headers/PageTitle';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { onHardwareBack } from '@/platform/hardwareBack';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { WebPage, type WebPageHandle } from '@/platform/views/WebPage';
import { onKivoPaymentSettled } from '@/services/kivo/kivoPayments';
import type { RouteOf } from '@/services/routeParams';
import { Text } from '@/theme/typography';
import { postTitle, postUrl, truncateTitle } from './blogPost';
import { handleKivoMessage, kivoOrigins } from './kivoMessages';

const postHeader = (title: string) => shortTitle(title, truncateTitle(title));

/** Shows a web page under the given title, a company blog post, or the sister platform. */
export function MarketingWebViewScreen() {
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteOf<'MarketingWebViewScreen' | 'Blogs'>>();
  const isFocused = useIsFocused();
  const webPage = useRef<WebPageHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [failedUri, setFailedUri] = useState<string>();

  const isPost = name === 'Blogs';
  const uri = isPost ? postUrl(params?.uri) : params?.uri;
  const title = isPost ? postTitle(params?.uri) : params?.title;

  useEffect(() => {
    if (title) navigation.setOptions(isPost ? postHeader(title) : { title });
  }, [navigation, title, isPost]);

  // As in a browser. The header's arrow always leaves.
  useEffect(() => {
    if (isFocused) return onHardwareBack(() => webPage.current?.stepBack() ?? false);
  }, [isFocused]);

  useEffect(() => onKivoPaymentSettled(() => webPage.current?.reload()), []);

  if (uri && uri === failedUri) return <FailedView onRetry={() => setFailedUri(undefined)} />;
  return (
    <Screen hasHeader scrolls={false} background="white">
      <ClearOfKeyboard automaticOffset style={styles.page}>
        {isLoading && <Text style={styles.loading}>Loading...</Text>}
        <WebPage
          ref={webPage}
          title={title || 'Web page'}
          uri={uri}
          userAgent={USER_AGENTS.page}
          origins={kivoOrigins()}
          onMessage={(message) => handleKivoMessage(message, () => webPage.current?.reload())}
          onNavigation={(page) => {
            setIsLoading(page.isLoading);
            if (isPost && page.title) navigation.setOptions(postHeader(page.title));
          }}
          onLoadError={() => setFailedUri(uri)}
        />
      </ClearOfKeyboard>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { padding: 8, textAlign: 'center' },
});
