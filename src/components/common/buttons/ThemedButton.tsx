import { memo } from 'react';
import {
  ActivityIndicator,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CONTENT_WIDTH } from '@/constants/metrics';
import { AcuminProText } from '@/theme/AcuminProText';
import { Touchable } from '../Touchable';

export const BUTTON_VARIANTS = {
  PRIMARY: 'primary',
  OUTLINED: 'outlined',
  DISABLED: 'disabled',
} as const;

interface Props {
  variant?: (typeof BUTTON_VARIANTS)[keyof typeof BUTTON_VARIANTS];
  buttonLabel: string;
  onPress(): void;
  /** Can't override width or opacity. */
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: Omit<TextStyle, 'fontFamily' | 'fontWeight'>;
  buttonWidth?: DimensionValue;
  isLoading?: boolean;
}

const BLUE = '#283A97';
const WHITE = '#FFF';
const GREY = '#646466';

interface VariantStyle {
  box?: ViewStyle;
  label: string;
  /** Defaults to the platform's colour. */
  spinner?: string;
}

const VARIANT_STYLES: Readonly<Record<string, VariantStyle>> = {
  primary: { box: { backgroundColor: BLUE }, label: WHITE, spinner: WHITE },
  outlined: { box: { borderWidth: 1, borderColor: GREY }, label: GREY, spinner: GREY },
  disabled: { box: { backgroundColor: BLUE }, label: WHITE },
};
const FALLBACK_STYLE: VariantStyle = { label: 'black', spinner: WHITE };

/** The button of older sheets. New screens use `RegularButton`. */
export const ThemedButton = memo(function ThemedButton({
  variant = 'primary',
  buttonLabel,
  onPress,
  buttonStyles,
  buttonTextStyles,
  buttonWidth = CONTENT_WIDTH,
  isLoading = false,
}: Props) {
  const variantStyle = VARIANT_STYLES[variant] ?? FALLBACK_STYLE;
  const isDisabled = variant === 'disabled';

  return (
    <Touchable
      aria-label={buttonLabel}
      aria-busy={isLoading}
      disabled={isDisabled || isLoading}
      pressedOpacity={0.5}
      onPress={onPress}
      style={[
        styles.button,
        variantStyle.box,
        buttonStyles,
        { width: buttonWidth, opacity: isDisabled ? 0.5 : 1 },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={variantStyle.spinner} />
      ) : (
        <AcuminProText
          variant="semibold"
          style={{ ...styles.label, color: variantStyle.label, ...buttonTextStyles }}
        >
          {buttonLabel}
        </AcuminProText>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 42, borderRadius: 6 },
  label: { fontSize: 14, lineHeight: 18 },
});
