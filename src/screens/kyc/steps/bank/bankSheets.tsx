/*
 * Draws the sheets of the bank check: one for the wait, one for a check that failed or could not
 * be made, and one for an NRE account. They hold no state: the caller controls visibility through
 * `modalVisible`, and each press goes straight to a callback. All of them put their content into
 * `KYCModalContainer`, which also receives `requestClose` and the closing options.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { KYCModalContainer } from '@/components/kyc/KYCModalContainer';
import { Animation } from '@/platform/views/Animation';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface SheetProps {
  modalVisible: boolean;
  requestClose(): void;
  autoClose?: boolean;
}

/**
 * Has no button of its own, so it is closed through the container or by the caller changing
 * `modalVisible`. The eight X characters are fixed and do not reflect the number's length: an
 * account ending in 9012 reads XXXXXXXX9012.
 */
export function BankVerificationModal({
  modalVisible,
  requestClose,
  autoClose,
  duration,
  last4digit,
}: SheetProps & { duration?: number; last4digit: string }) {
  return (
    <KYCModalContainer
      label="Verifying your bank account"
      isVisible={modalVisible}
      handleModalClose={requestClose}
      autoClose={autoClose}
      duration={duration}
    >
      <View style={styles.column}>
        <Animation
          source={`${ASSET_HOST}app/images/animations/loader.json`}
          style={styles.loader}
        />
        <Text role="status" defaultStyle={TextStyles.Paragraph.Medium.M} style={styles.text}>
          {`We are verifying your bank\naccount XXXXXXXX${last4digit}`}
        </Text>
      </View>
    </KYCModalContainer>
  );
}

/**
 * Used when the account was refused, so the retry label asks for other details.
 */
const REFUSED = {
  title: 'Bank verification failed',
  text: 'Please re-enter your bank details or upload a copy of your bank statement, passbook, or a cancelled cheque.',
  retry: 'Re-enter',
};
/**
 * Used when the check gave no answer, so the text blames the connection and the retry label offers
 * the same check again.
 */
const UNCHECKED = {
  title: 'We could not check your bank account',
  text: 'Please make sure that you are online and try again, or upload a copy of your bank statement, passbook, or a cancelled cheque.',
  retry: 'Try again',
};

/**
 * One layout serves both outcomes. `isUnchecked` changes only the texts and the retry label; what
 * a retry does is up to the caller's `onRetry`, so the two must be kept in step.
 */
export function FailureModal({
  modalVisible,
  isUnchecked = false,
  requestClose,
  autoClose,
  onRetry,
  onManualUploadPress,
}: SheetProps & {
  /** The check could not be made, so nothing is known to be wrong with the account. */
  isUnchecked?: boolean;
  onRetry(): void;
  onManualUploadPress(): void;
}) {
  // Left out, `isUnchecked` is `false`, so the refusal texts are the default.
  const { title, text, retry } = isUnchecked ? UNCHECKED : REFUSED;
  return (
    <KYCModalContainer
      label={title}
      isVisible={modalVisible}
      handleModalClose={requestClose}
      autoClose={autoClose}
    >
      <View style={styles.column}>
        <Icon name="material:error-outline" size={48} color={GlobalColors.red[500]} />
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
          {title}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.text}>
          {text}
        </Text>
        <View style={styles.buttons}>
          <RegularButton size="M" label={retry} onPress={onRetry} />
          <RegularButton
            size="M"
            style="secondary"
            label="Upload manually"
            onPress={onManualUploadPress}
          />
        </View>
      </View>
    </KYCModalContainer>
  );
}

/**
 * There are two ways out in the content: the cross calls `requestClose` and the button calls
 * `onEdit`. They are separate so that a caller can let the button do more than close the sheet.
 */
export function NREAccountModal({
  modalVisible,
  requestClose,
  autoClose,
  onEdit,
}: SheetProps & { onEdit(): void }) {
  return (
    <KYCModalContainer
      label="NRE account not permitted"
      isVisible={modalVisible}
      handleModalClose={requestClose}
      autoClose={autoClose}
    >
      <View style={styles.column}>
        <Touchable aria-label="Close" hitSlop={12} onPress={requestClose} style={styles.close}>
          <Icon name="ion:close-outline" size={24} color={GlobalColors['slate-gray'][900]} />
        </Touchable>
        <Icon name="close-circle" size={72} color={GlobalColors.red[500]} />
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
          {'Addition of NRE account\nis not permitted'}
        </Text>
        <View style={styles.buttons}>
          <RegularButton
            size="L"
            label="Enter NRO Account Number"
            onPress={onEdit}
            buttonStyle={styles.longButton}
          />
        </View>
      </View>
    </KYCModalContainer>
  );
}

/**
 * Shared by the three sheets. The column centres its children, so the buttons need `stretch` to
 * take the full width and the cross needs `flex-end` to sit in the corner.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: Space.S7,
    paddingVertical: Space.S9,
    paddingHorizontal: Space.S7,
  },
  loader: { width: 100, height: 100 },
  title: { textAlign: 'center' },
  text: { textAlign: 'center', color: GlobalColors['slate-gray'][500] },
  buttons: { alignSelf: 'stretch', gap: Space.S6, marginTop: Space.S5 },
  longButton: { paddingHorizontal: 0 }, // keeps the label on one line on narrow phones
  close: { alignSelf: 'flex-end' },
});
