/*
 * Shows a step's title with a back button to its left, which is dimmed and can't be pressed while
 * the step is busy.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { Color } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title: string;
  /** The step can't be changed any more. */
  isBusy?: boolean;
  /**
   * Called on a press of the arrow; the header itself changes no step.
   */
  onBack(): void;
}

export function StepHeader({ title, isBusy = false, onBack }: Props) {
  return (
    <View style={styles.row}>
      <Touchable
        aria-label="Previous step"
        disabled={isBusy}
        onPress={onBack}
        style={[styles.back, isBusy && styles.disabled]}
      >
        <Icon name="arrow-left" size={22} color={Color.Icon.mid.LIGHT} />
      </Touchable>
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * The title's right margin equals the button's width, so the text is centred on the whole row and
 * not just on the space beside the button.
 */
const SIZE = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { justifyContent: 'center', width: SIZE, height: SIZE },
  disabled: { opacity: 0.4 },
  title: { flex: 1, marginRight: SIZE, textAlign: 'center' },
});
