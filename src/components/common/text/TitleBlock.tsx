import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { FeatureStrip } from './FeatureStrip';

interface Props {
  title?: string;
  features?: readonly string[];
  showSeparator?: boolean;
}

/** A section title with rotating selling points below it. */
export const TitleBlock = memo(function TitleBlock({
  title = '',
  features,
  showSeparator = true,
}: Props) {
  return (
    <View style={styles.block}>
      <Text role="heading" defaultStyle={TextStyles.Title.M} style={styles.title}>
        {title}
      </Text>
      <FeatureStrip features={features} showSeparator={showSeparator} />
    </View>
  );
});

const styles = StyleSheet.create({
  // Phones would give the strip no width in a parent that centres its content.
  block: { alignItems: 'center', gap: Space.S3, width: '100%' },
  title: { textAlign: 'center' },
});
