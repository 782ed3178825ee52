/*
 * Draws the last step of the KYC wizard, where the user can review the details and send them for
 * approval. The button here and the one in the review run the same action, so they share one busy
 * state. That action sends the KYC, shows the success, waits for the reload and then leaves the
 * wizard. Whether the KYC counts as submitted is read from the store, not kept here, so a
 * submission made on another page also shows the thank-you text.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { SUBMITTED, sendForApproval } from '@/components/kyc/sendForApproval';
import { useAction } from '@/hooks/useAction';
import { watchSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { showHome } from '@/services/showHome';
import { useAppSelector } from '@/store/store';
import { Text, TextStyles } from '@/theme/typography';
import { RejectionNotice } from '../RejectionNotice';
import { StepButton } from '../StepButton';
import { type StepProps, stepStyles } from '../step';
import { KYCPreviewModal } from './KYCPreviewModal';
import { reloadAfterSubmission, SUBMITTED_MS } from './reloadAfterSubmission';

const LOOK_THROUGH = 'Please look through your details, and submit them again.';

export function SubmitKYC({ remarks }: StepProps) {
  const navigation = useNavigation();
  // One value for both sheets, so they can't be open together: setting 'success' also closes the
  // review.
  const [sheet, setSheet] = useState<'review' | 'success'>();
  const isSubmitted = useAppSelector(({ userKYC }) => userKYC.isSubmitted);
  const closeSheet = () => setSheet(undefined);

  function leaveWizard() {
    // The user may have left already, and the wizard closes itself when the KYC is approved.
    if (!navigation.isFocused()) return;
    // With no screen below the wizard there is nothing to go back to, so home is shown instead.
    if (navigation.canGoBack()) navigation.goBack();
    else showHome();
  }

  // `isBusy` covers the reload as well as the sending, so the buttons stay busy until the wizard
  // is left.
  const [submitKYC, isBusy] = useAction(async () => {
    // Has to start before the first await, or a sign-out during the sending would go unnoticed.
    const hasSignedOut = watchSignOut();
    // After a refusal nothing is reloaded or left: the review closes, and the user is back at the
    // step and can try again.
    if (!(await sendForApproval())) return closeSheet();
    // On another screen the sheet would be out of place, so a user who has moved on gets a toast,
    // unless they have signed out.
    if (navigation.isFocused()) setSheet('success');
    else if (!hasSignedOut()) showResultToast('success', SUBMITTED);
    await reloadAfterSubmission();
    closeSheet();
    // The wait above can also end because of a sign-out, and then the navigation must be left
    // alone.
    if (!hasSignedOut()) leaveWizard();
  });

  return (
    <View style={stepStyles.stepContainer}>
      {isSubmitted ? (
        <>
          <Text defaultStyle={stepStyles.introText}>
            Thank you for submitting your KYC. You will receive a confirmation on Email/WhatsApp
            soon.
          </Text>
          <StepButton label="Done" isBusy={isBusy} onPress={leaveWizard} />
        </>
      ) : (
        <>
          <RejectionNotice remarks={remarks} advice={LOOK_THROUGH} />
          <StepButton label="Submit" isBusy={isBusy} onPress={submitKYC} />
          <DashedDivider style={stepStyles.divider} />
          <Touchable hitSlop={12} disabled={isBusy} onPress={() => setSheet('review')}>
            <Text
              defaultStyle={TextStyles.Paragraph.Medium.S}
              color={isBusy ? 'disabled' : 'default'}
              style={styles.link}
            >
              Click here to preview your KYC details
            </Text>
          </Touchable>
        </>
      )}
      <KYCPreviewModal
        visible={sheet === 'review'}
        isBusy={isBusy}
        onRequestClose={closeSheet}
        submitKYC={submitKYC}
      />
      <SuccessModal
        modalVisible={sheet === 'success'}
        text={SUBMITTED}
        duration={SUBMITTED_MS}
        requestClose={closeSheet}
      />
    </View>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
