/*
 * Shows a PAN box with its message, a tick or warning icon, and the holder's name once the PAN is
 * found valid. Typed text goes through the keyboard hook to the caller, which passes it back as
 * `value`; the PAN is not kept here.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { spring } from '@/platform/views/motion';
import { Color, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { upperAlphanumeric } from '@/utils/masks';
import { PAN_LENGTH, panFormatMessage } from './panForm';
import { usePanKeyboard } from './usePanKeyboard';

export interface PanValidity {
  status: boolean;
  /** The holder's name in the PAN records. */
  name: string;
}

type InputProps = ComponentProps<typeof LabeledBorderInput>;

interface Props extends Omit<InputProps, 'onFocus' | 'onBlur' | 'onSelectionChange'> {
  onChangeText(pan: string): void;
  isVerified?: boolean;
  isPanValid?: PanValidity;
}

/**
 * Compared with the whole message, so the warning icon depends on this exact wording.
 */
const ALREADY_LINKED = 'PAN is already linked to another account';
const GREEN = Color.Text.validation.success.LIGHT;

export function LabeledPANInput({
  value = '',
  error = '',
  isVerified = false,
  isPanValid,
  onChangeText,
  ...input
}: Props) {
  // Spread after the caller's props, so the hook's win on a clash.
  const keyboardProps = usePanKeyboard(onChangeText);
  // The caller's error comes first. Without one, "ABCPD" gives the length message, and an empty
  // field or a well-formed PAN gives ''. The tick needs '' here, even while `isPanValid` hides the
  // error text.
  const message = error || panFormatMessage(value);

  return (
    <View style={styles.column}>
      <LabeledBorderInput
        placeholder="Enter your PAN number"
        autoCapitalize="characters"
        maxLength={PAN_LENGTH}
        mask={upperAlphanumeric}
        {...input}
        {...keyboardProps}
        value={value}
        error={isPanValid?.status ? '' : message}
        accessory={
          message === ALREADY_LINKED ? (
            <Icon name="material:error-outline" size={18} color={GlobalColors.red[500]} />
          ) : (
            <Tick isShown={isVerified && message === ''} />
          )
        }
      />
      {isPanValid?.status && <Text defaultStyle={styles.holder}>{isPanValid.name}</Text>}
    </View>
  );
}

function Tick({ isShown }: { isShown: boolean }) {
  // Created once and kept across renders, so a change of `isShown` springs from the current size.
  // A tick that is due on the first render grows in from 0.
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = spring(scale, { toValue: isShown ? 1 : 0, friction: 3, tension: 40 });
    animation.start();
    // Stops the old spring before the next one drives the same value, and on unmount.
    return () => animation.stop();
  }, [isShown, scale]);

  // The spring overshoots, and a negative scale would show the tick upside down.
  const size = scale.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  return (
    <Animated.View
      accessible={isShown}
      role="img"
      aria-label="Verified"
      aria-hidden={!isShown}
      style={{ transform: [{ scale: size }] }}
    >
      <Icon name="check-circle" size={24} color={GREEN} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S5 },
  holder: { fontSize: 12, fontWeight: FontWeight.Medium, color: GREEN },
});
