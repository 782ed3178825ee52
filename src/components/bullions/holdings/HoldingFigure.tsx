/*
 * Draws one labelled amount of a holding and, where a `hint` is given, lets the user unfold how
 * the amount is reckoned. The label is then a button with an icon, and otherwise plain text.
 * `amountOrUpdating` settles what stands below it: the amount in the caller's style, or a note
 * that it is being updated.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { animateNextLayout } from '@/platform/views/animateNextLayout';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { amountOrUpdating } from './updating';

export const CURRENT_VALUE_HINT = '[Sell price x Weight]';
export const INVESTED_HINT = '[Amount is ex. GST]';

interface Props {
  label: string;
  /** Shown below the label once that has been pressed. */
  hint?: string;
  /** Absent while it lacks an order. */
  value?: string;
  valueStyle?: TextStyle;
}

export function HoldingFigure({
  label,
  hint,
  value,
  valueStyle = TextStyles.Compact.Semibold.M,
}: Props) {
  const { theme } = useTheme();
  const column = useRef<View>(null);
  const [isHintShown, setIsHintShown] = useState(false);
  // Only undefined counts as missing. The replacement text is smaller but takes over the line
  // height of `valueStyle`, so the rows below don't jump when the amount arrives.
  const amount = amountOrUpdating(value, valueStyle);

  const toggleHint = () => {
    // Asked for before the state changes, because it concerns the layout which that change brings
    // about.
    animateNextLayout(column.current);
    setIsHintShown(!isHintShown);
  };
  const labelText = (
    <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.text}>
      {label}
    </Text>
  );

  return (
    <View ref={column} style={styles.figure}>
      {hint ? (
        <Touchable
          aria-label={`About ${label}`}
          aria-expanded={isHintShown}
          hitSlop={12}
          onPress={toggleHint}
          style={styles.label}
        >
          {labelText}
          <Svg icon="info-circle" size={14} stroke={Color.Icon.mid[theme]} />
        </Touchable>
      ) : (
        labelText
      )}
      {isHintShown && (
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          {hint}
        </Text>
      )}
      <Text defaultStyle={amount.valueStyle} color={amount.valueColor}>
        {amount.value}
      </Text>
    </View>
  );
}

/**
 * Two minimum widths of 45% take 90% of a row and leave 10% for the gap, so a third figure wraps.
 */
const styles = StyleSheet.create({
  // Half a row wide, unless a large amount needs a row of its own.
  figure: { flexGrow: 1, minWidth: '45%', maxWidth: '100%', gap: Space.S3 },
  label: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Space.S3 },
  text: { flexShrink: 1 },
});
