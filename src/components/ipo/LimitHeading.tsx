/*
 * Draws the icon and title that open the limit messages, so that `AmountLimitMode` and
 * `ApplicationLimitMode` look alike.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export function LimitHeading({ title }: { title: string }) {
  // The heading role sits on the text alone, so the title is what a screen reader announces as the
  // heading.
  return (
    <View style={styles.heading}>
      <Icon name="information-outline" size={64} color={legacyColors.primary} />
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: Space.S6 },
  title: { color: legacyColors.primary, textAlign: 'center' },
});
