import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';
import { FormFooter } from '../parts/FormFooter';
import { Titles } from '../parts/Titles';

interface Props {
  title?: string;
  footerTitle?: string;
  submitButtonName: string;
  isValid: boolean;
  isBusy?: boolean;
  /** A badge on the button. */
  tag?: string;
  onNext?(): void;
  children: ReactNode;
}

/** One step of a sale or a delivery, with the button that leads on. */
export function StepForm({
  title,
  footerTitle,
  submitButtonName,
  isValid,
  isBusy = false,
  tag,
  onNext,
  children,
}: Props) {
  return (
    <>
      <Titles title={title} footerTitle={footerTitle} />
      <View style={styles.form}>
        {children}
        <FormFooter>
          <RegularButton
            size="M"
            label={submitButtonName}
            tag={tag}
            disabled={!isValid || isBusy}
            showActivityIndicator={isBusy}
            onPress={onNext}
          />
        </FormFooter>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: Space.S9, paddingHorizontal: Space.S7, paddingBottom: Space.S7 },
});
