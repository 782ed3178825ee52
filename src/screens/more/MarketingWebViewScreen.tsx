import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { WebPage } from '@/platform/views/WebPage';
import type { RouteOf } from '@/services/routeParams';
import { Text } from '@/theme/typography';
import { postTitle, postUrl, truncateTitle } from './blogPost';

/** Shows a web page under the given title, or a company blog post. */
export function MarketingWebViewScreen() {
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteOf<'MarketingWebViewScreen' | 'Blogs'>>();
  const [isLoading, setIsLoading] = useState(true);

  const isPost = name === 'Blogs';
  const uri = isPost ? postUrl(params.uri) : params.uri;
  const title = isPost ? postTitle(params.uri) : params.title;

  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  return (
    <View style={styles.screen}>
      {isLoading && <Text style={styles.loading}>Loading...</Text>}
      <WebPage
        title={title || 'Web page'}
        uri={uri}
        userAgent={USER_AGENTS.page}
        onNavigation={(page) => {
          setIsLoading(page.isLoading);
          if (isPost && page.title) navigation.setOptions({ title: truncateTitle(page.title) });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  loading: { padding: 8, textAlign: 'center' },
});
