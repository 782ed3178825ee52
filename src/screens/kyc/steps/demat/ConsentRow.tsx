/*
 * Shows a checkbox beside the consent text for the demat account. The row keeps no state of its
 * own: a press passes the inverted value to onChange, and the tick changes once the parent hands
 * back a new isChecked.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const CONSENT =
  'I Confirm that the above mentioned Demat ID belongs to me, and on successful completion of the transaction, the bond units purchased will be transferred to the above the mentioned Demat ID.';

const orange = GlobalColors['brand-orange'][500];

interface Props {
  isChecked: boolean;
  disabled: boolean;
  /**
   * Receives the value wanted next, not the current one.
   */
  onChange(isChecked: boolean): void;
}

/**
 * Only the box reacts to a press, not the text. It is 20 wide and high, and the hitSlop of 12 on
 * each side makes the touch area 44 by 44.
 */
export function ConsentRow({ isChecked, disabled, onChange }: Props) {
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      <Pressable
        role="checkbox"
        aria-label="This demat account belongs to me"
        aria-checked={isChecked}
        hitSlop={12}
        disabled={disabled}
        onPress={() => onChange(!isChecked)}
        style={[styles.box, isChecked && styles.checked]}
      >
        {isChecked && <Icon name="check" size={16} color={orange} />}
      </Pressable>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.text}>
        {CONSENT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.S6 },
  disabled: { opacity: 0.6 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: 3,
  },
  checked: { borderColor: orange },
  text: { flex: 1, color: GlobalColors['slate-gray'][500] },
});
