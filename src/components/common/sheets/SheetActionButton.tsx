import { useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAction } from '@/hooks/useAction';
import { useShowingCount } from '@/hooks/useShowing';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Touchable } from '../Touchable';

/**
 * Check `isStillOpen` after every wait. It is false once the sheet has closed, even if it has been
 * opened again since.
 */
export type SheetAction = (isStillOpen: () => boolean) => Promise<void>;

interface Props {
  /** Whether the enclosing sheet is open. */
  isOpen: boolean;
  label: string;
  disabled: boolean;
  action: SheetAction;
}

/**
 * A sheet's main button. It shows a spinner and ignores presses while its action runs. Unlike
 * `RegularButton`, which turns grey, it fades when disabled.
 */
export function SheetActionButton(props: Props) {
  return <Button key={useShowingCount(props.isOpen)} {...props} />;
}

function Button({ isOpen, label, disabled, action }: Props) {
  const { theme } = useTheme();

  const isShown = useRef(isOpen);
  useLayoutEffect(() => {
    isShown.current = isOpen;
    return () => {
      isShown.current = false;
    };
  }, [isOpen]);

  const [run, isRunning] = useAction(() => isShown.current && action(() => isShown.current));

  return (
    <Touchable
      aria-label={label}
      aria-busy={isRunning}
      disabled={disabled}
      onPress={() => run()}
      style={[
        styles.button,
        { backgroundColor: Color.Fill.brand.primary[theme] },
        disabled && styles.disabled,
      ]}
    >
      {isRunning ? (
        <ActivityIndicator color={Color.Icon['on-primary'].default[theme]} />
      ) : (
        <Text color="on-primary.default" defaultStyle={TextStyles.Paragraph.Medium.M}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderRadius: Radius.ROUND,
  },
  disabled: { opacity: 0.5 },
});
