import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Screen } from '@/components/common/Screen';
import { platformName } from '@/platform/platformName';
import { Space } from '@/theme/tokens';

const BOTTOM_SPACE = platformName === 'android' ? 20 : 0;

interface Props {
  /** The submit button's label. */
  label: string;
  /** Disables the button and replaces its label with a spinner. */
  isBusy: boolean;
  canSubmit: boolean;
  onSubmit(): void;
  /** Below the button. */
  bottomSpace?: number;
  children: ReactNode;
}

/** The layout of the sign-in screens, with the submit button at the bottom. */
export function SignInFrame({
  label,
  isBusy,
  canSubmit,
  onSubmit,
  bottomSpace = BOTTOM_SPACE,
  children,
}: Props) {
  return (
    <Screen
      background="white"
      style={styles.content}
      footerStyle={[styles.footer, { paddingBottom: bottomSpace }]}
      footer={
        <RegularButton
          size="L"
          aria-label={label}
          label={isBusy ? '' : label}
          showActivityIndicator={isBusy}
          disabled={isBusy || !canSubmit}
          onPress={onSubmit}
        />
      }
    >
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Space.S9, paddingBottom: Space.S9 },
  footer: { paddingHorizontal: Space.S9, paddingTop: Space.S5 },
});
