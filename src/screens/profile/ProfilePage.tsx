import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { EncryptionNote } from '@/components/kyc/EncryptionNote';
import { ProfileHeader } from '@/components/kyc/ProfileHeader';
import type { KYCStatus } from '@/constants/kyc';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { KYCStepEntry } from '@/store/userKYC/kycState';
import { editStep, selectKYCState } from '@/store/userKYC/userKYC';
import { Text, TextStyles } from '@/theme/typography';
import { formatPhoneNumber, normalizeSpaces } from '@/utils/text';
import { KycBannerText } from './KycBannerText';
import { KycStepView } from './KycStepView';
import { LabeledText } from './LabeledText';
import { pageStyles } from './pageStyles';
import { SHARES_TAB } from './useSubmission';

interface Props {
  /** True while a submission waits for its response. */
  isBusy: boolean;
  onSubmit(): void;
}

const CARD_STEPS = [
  'PAN_VERIFICATION',
  'ADDRESS_VERIFICATION',
  'BANK_VERIFICATION',
  'LINK_DEMAT',
] as const;
type CardStep = (typeof CARD_STEPS)[number];

const hasCard = (entry: KYCStepEntry): entry is KYCStepEntry & { step: CardStep } =>
  CARD_STEPS.some((step) => step === entry.step);

export function ProfilePage({ isBusy, onSubmit }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { kycStatus, isSubmitted, steps, tpdData, userDocs } = useAppSelector(selectKYCState);
  const { email, phone } = useAppSelector(({ session }) => session.session) ?? {};
  const shownStatus = isSubmitted ? 'IN_REVIEW' : kycStatus;

  const page = useRef<PageScrollHandle>(null);
  useEffect(() => {
    if (isFocused) page.current?.scrollTo({ y: 0, animated: true });
  }, [isFocused]);

  const openWizard = () => navigation.navigate('UserKyc');
  const startInvesting = () => navigation.navigate('HomeScreen', SHARES_TAB);

  function openStep(step: CardStep) {
    if (kycStatus === 'SUCCESSFUL') {
      return navigation.navigate('Preview', { tpdData, userDocs, initialStep: step });
    }
    if (kycStatus === 'COMPLETED') {
      // A verified PAN can't be changed, only the details that follow it.
      dispatch(editStep({ step: step === 'PAN_VERIFICATION' ? 'BASIC_DETAILS' : step }));
    }
    openWizard();
  }

  const mainButtons: Record<KYCStatus, { label: string; onPress?(): void }> = {
    NOT_STARTED: { label: 'Start KYC', onPress: openWizard },
    IN_PROGRESS: { label: 'Complete KYC', onPress: openWizard },
    COMPLETED: { label: 'Submit KYC', onPress: onSubmit },
    IN_REVIEW: { label: 'KYC under review' },
    REJECTED: { label: 'Re-initiate KYC', onPress: openWizard },
    SUCCESSFUL: { label: 'Start Investing', onPress: startInvesting },
  };
  const { label, onPress } = mainButtons[shownStatus];
  const name = normalizeSpaces(tpdData?.name);

  return (
    <PageScroll
      ref={page}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    >
      <ProfileHeader initials={name} />
      <KycBannerText kycStatus={shownStatus} />
      <View style={pageStyles.profileCard}>
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
          Profile
        </Text>
        <LabeledText label="Full name (as on your PAN card)" value={name || '--'} />
        <LabeledText label="Email id" value={tpdData?.email ?? email ?? undefined} />
        <LabeledText label="PAN" value={tpdData?.pan ?? '--'} />
        <LabeledText
          label="Mobile number"
          value={formatPhoneNumber(tpdData?.phone ?? phone ?? undefined)}
        />
      </View>
      <DashedDivider />
      <View style={pageStyles.steps}>
        {steps
          .filter(hasCard)
          .map(({ step, status, stepLabel, stepCardLabel, statusTextLabel }) => (
            <KycStepView
              key={step}
              stepLabel={stepLabel}
              stepCardLabel={stepCardLabel}
              statusTextLabel={statusTextLabel}
              kycStatus={kycStatus}
              stepStatus={status}
              onButtonPress={() => openStep(step)}
            />
          ))}
      </View>
      <View style={pageStyles.footer}>
        <RegularButton
          size="M"
          label={isBusy ? '' : label}
          aria-label={label}
          disabled={isBusy || !onPress}
          showActivityIndicator={isBusy}
          onPress={onPress}
        />
        <EncryptionNote />
      </View>
    </PageScroll>
  );
}
