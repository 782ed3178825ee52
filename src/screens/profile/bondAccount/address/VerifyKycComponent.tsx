/*
 * Offers two ways to prove an address: DigiLocker in a web view, or the form for manual uploads.
 * `step` decides what is shown; the web view opens over the choice, while the form replaces it.
 * The DigiLocker link is requested separately and has to be there before the web view can open.
 * When that closes, `closeLocker` reads its result, hands new details to the parent and has the
 * KYC state reloaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserService } from '@/api/UserService';
import { WebViewModal, type WebViewResult } from '@/components/bonds/invest/sheets/WebViewModal';
import { useRequest } from '@/hooks/useRequest';
import { serverMessage } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { markChanged } from '@/store/userKYC/userKYC';
import { AppStyles } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import { GlobalColors, Space } from '@/theme/tokens';
import { FormButton } from '../forms/FormButton';
import { Note } from '../forms/Note';
import type { DetailsProps } from '../forms/useDetailsForm';
import { KycForm } from './KycForm';

const fetchLink = async () =>
  (await UserService.getDigiLockerLink()).data.data?.kycRedirectionUrl ?? '';

/** Proves the address: by DigiLocker, or by hand. */
export function VerifyKycComponent(props: DetailsProps) {
  const { thirdpartyData, setThirdPartyData } = props;
  const [step, setStep] = useState<'choice' | 'locker' | 'form'>('choice');
  const { data: link = '' } = useRequest(fetchLink);
  // Missing details and a missing flag both count as no DigiLocker, so the button is disabled and
  // the note shows until the flag is exactly true.
  const hasLocker = thirdpartyData?.isDigioEnabled === true;

  function closeLocker({ digioLockerResponse: response }: WebViewResult) {
    // Comes first, so that the web view closes whatever the result was.
    setStep('choice');
    // Closed without a result: there is neither a success nor a failure to report. A null response
    // gets past this line and counts as a failure below.
    if (response === undefined) return;
    if (!response?.success) {
      showToast('error', serverMessage(response) ?? 'Unable to fetch documents from DigiLocker');
      return;
    }
    store.dispatch(markChanged());
    showToast('success', 'Documents fetched successfully!');
    const details = response.data?.thirdPartyData;
    // `hasLocker` is read from these details, so the flag is set again here in case the response
    // doesn't carry it. Otherwise the DigiLocker button could become disabled right after a
    // success.
    if (details) setThirdPartyData({ ...details, isDigioEnabled: true });
    reloadAfterKycChange();
  }

  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (step === 'form') return <KycForm {...props} />;
  return (
    <>
      <TextComponent style={AppStyles.heading3}>
        DigiLocker is a key initiative under Digital India, the Government of India's flagship
        program. For DigiLocker verification, please ensure your aadhaar is linked to a mobile
        number.
      </TextComponent>
      <FormButton
        label="Continue with DigiLocker"
        disabled={!hasLocker}
        onPress={() => link !== '' && setStep('locker')}
      />
      {!hasLocker && <Note color="red" text="DigiLocker is currently under maintenance." />}
      <View style={styles.or}>
        <View style={styles.line} />
        <TextComponent>or</TextComponent>
        <View style={styles.line} />
      </View>
      <TextComponent style={AppStyles.heading3}>
        Alternatively, you can also continue to upload documents with us to complete your KYC
        process.
      </TextComponent>
      <FormButton label="Upload Documents Manually" onPress={() => setStep('form')} />
      <WebViewModal
        visible={step === 'locker'}
        uri={link}
        title="DigiLocker"
        showsSteps={false}
        onClose={closeLocker}
      />
    </>
  );
}

const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  line: { flex: 1, height: 1, backgroundColor: GlobalColors.strokeDefault },
});
