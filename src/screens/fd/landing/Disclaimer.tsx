/*
 * Shows the deposits' disclaimer as white text on a dark band, or a skeleton while the page is
 * loading.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useDisclaimer } from '@/components/common/text/useDisclaimer';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** The disclaimer in full: unlike a footer's, it doesn't collapse. */
export function Disclaimer({ fdLoader }: { fdLoader: boolean }) {
  // The hook has to run before the early return below, as React needs the same hooks in the same
  // order on each render.
  const text = useDisclaimer('fd');
  if (fdLoader) return <SkeletonLoader width="100%" height={100} />;
  return (
    <View style={styles.band}>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']} color="static.always-white">
        Disclaimer
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="static.always-white">
        {text}
      </Text>
    </View>
  );
}

/**
 * The band's colour does not follow the theme, and neither does the white text on it.
 */
const styles = StyleSheet.create({
  band: { gap: Space.S5, padding: Space.S7, backgroundColor: GlobalColors['slate-gray'][800] },
});
