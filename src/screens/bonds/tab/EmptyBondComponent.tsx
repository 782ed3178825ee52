import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Card } from './cardParts';
import { EXPLORE_LABEL } from './ExploreButton';

/** Shown in place of the upcoming offerings while there are none. */
export function EmptyBondComponent() {
  return (
    <Card>
      <Text defaultStyle={TextStyles.Compact.Bold.L} color="dim" style={styles.text}>
        Coming Soon
      </Text>
      <RegularButton size="L" width="100%" label={EXPLORE_LABEL} disabled />
    </Card>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: Space.S16, textAlign: 'center' },
});
