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
  /** Changes neither width nor opacity. */
  buttonStyles?: StyleProp<ViewStyle>;
  buttonTextStyles?: Omit<TextStyle, 'fontFamily' | 'fontWeight'>;
  buttonWidth?: DimensionValue;
  isLoading?: boolean;
}

const BLUE = '#283A97';
const WHITE = '#FFF';
const GREY = '#646466';

interface Look {
  box?: ViewStyle;
  label: string;
  /** Without one the phone's own colour. */
  spinner?: string;
}

const LOOKS: Readonly<Record<string, Look>> = {
  primary: { box: { backgroundColor: BLUE }, label: WHITE, spinner: WHITE },
  outlined: { box: { borderWidth: 1, borderColor: GREY }, label: GREY, spinner: GREY },
  disabled: { box: { backgroundColor: BLUE }, label: WHITE },
};
const UNKNOWN: Look = { label: 'black', spinner: WHITE };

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
  const look = LOOKS[variant] ?? UNKNOWN;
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
        look.box,
        buttonStyles,
        { width: buttonWidth, opacity: isDisabled ? 0.5 : 1 },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={look.spinner} />
      ) : (
        <AcuminProText
          variant="semibold"
          style={{ ...styles.label, color: look.label, ...buttonTextStyles }}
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
