/*
 * Asks for a confirmation before all bids of an application are cancelled. The parent owns the
 * request: it starts it in `action` and reports its progress through `loading`.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { fitLineBreaks } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface BidCancelProps {
  /**
   * Called by the Confirm button alone; backing out is left to the dialog's frame.
   */
  action(): void;
  /**
   * True while the cancellation runs. The button then shows its spinner and has no press handler,
   * so a second tap can't send the request again.
   */
  loading: boolean;
}

export function BidCancel({ action, loading }: BidCancelProps) {
  return (
    <>
      <View style={styles.message}>
        <Icon name="close-circle" size={64} color={legacyColors.primary} />
        <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.centred}>
          {fitLineBreaks('This action will cancel all bids\nagainst this Application')}
        </Text>
        <Text defaultStyle={TextStyles.Compact.Medium.S} style={[styles.centred, styles.question]}>
          Please confirm if you wish to proceed
        </Text>
      </View>
      <RegularButton
        size="M"
        label="Confirm"
        showActivityIndicator={loading}
        onPress={loading ? undefined : action}
      />
    </>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: Space.S6 },
  centred: { textAlign: 'center' },
  question: { color: legacyColors.primary },
});
