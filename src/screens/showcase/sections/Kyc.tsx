import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { EncryptionNote } from '@/components/kyc/EncryptionNote';
import { KYCModalContainer } from '@/components/kyc/KYCModalContainer';
import { ProfileHeader, ProfileHeaderSkeleton } from '@/components/kyc/ProfileHeader';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { showToast } from '@/platform/toast';
import { DocumentPreviewModal } from '@/screens/profile/bondAccount/documents/DocumentPreviewModal';
import { FilePickerComponent } from '@/screens/profile/bondAccount/documents/FilePickerComponent';
import { KycBannerText } from '@/screens/profile/KycBannerText';
import { KycStepView } from '@/screens/profile/KycStepView';
import { LabeledText } from '@/screens/profile/LabeledText';
import { KycDocModal } from '@/screens/profile/legacy/KycDocModal';
import { GlobalColors, Space } from '@/theme/tokens';
import { Case } from '../Case';

const SHEETS = [
  'SuccessModal',
  'KYCModalContainer',
  'KycDocModal',
  'DocumentPreviewModal',
] as const;

const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><path fill="#F9BEAA" d="M0 0h3v2H0z"/></svg>',
)}`;

const STEP_STATES = [
  ['IN_PROGRESS', 'NOT_STARTED'],
  ['IN_PROGRESS', 'COMPLETED'],
  ['REJECTED', 'REJECTED'],
  ['SUCCESSFUL', 'COMPLETED'],
] as const;

const REJECTION = [{ message: 'The bank statement is older than three months.' }];

const goBack = () => showToast('success', 'The screen closes');

export default function Kyc() {
  const [sheet, setSheet] = useState<(typeof SHEETS)[number]>();
  const close = () => setSheet(undefined);
  return (
    <>
      <Case
        name="Sheets: closing by itself, closed by its content, the older list of documents"
        inRow
      >
        {SHEETS.map((name) => (
          <RegularButton
            key={name}
            size="S"
            style="secondary"
            label={name}
            onPress={() => setSheet(name)}
          />
        ))}
        <SuccessModal
          modalVisible={sheet === 'SuccessModal'}
          text="PAN verified"
          duration={1500}
          requestClose={close}
        />
        <KYCModalContainer
          isVisible={sheet === 'KYCModalContainer'}
          label="KYC sheet"
          autoClose={false}
        >
          <RegularButton size="M" label="Close" buttonStyle={styles.centred} onPress={close} />
        </KYCModalContainer>
        <KycDocModal modalVisible={sheet === 'KycDocModal'} setModalVisible={close} />
        <DocumentPreviewModal
          title="Bank Proof"
          visible={sheet === 'DocumentPreviewModal'}
          base64Data={PICTURE}
          onClose={close}
        />
      </Case>
      <Case name="FilePickerComponent: from files or photos">
        <FilePickerComponent onSelect={({ name }) => showToast('success', `${name} was chosen`)} />
      </Case>
      <Case name="ProfileHeader: with a name; without one and with its own left icon; loading">
        <ProfileHeader initials="Meera K. Nair" onBackPress={goBack} />
        <ProfileHeader
          onBackPress={goBack}
          renderLeftIcon={(onPress) => (
            <Touchable aria-label="Close" onPress={onPress}>
              <Icon name="close" size={24} color={GlobalColors['slate-gray'][900]} />
            </Touchable>
          )}
        />
        <ProfileHeaderSkeleton />
      </Case>
      <Case name="DashedDivider: as it is, with long orange dashes">
        <DashedDivider />
        <DashedDivider dashWidth={Space.S6} dashGap={Space.S4} color={GlobalColors.orange} />
      </Case>
      <Case name="EncryptionNote">
        <EncryptionNote />
      </Case>
      <Case name="KycBannerText: unfinished, rejected, approved">
        <KycBannerText kycStatus="IN_PROGRESS" />
        <KycBannerText kycStatus="REJECTED" />
        <KycBannerText kycStatus="SUCCESSFUL" />
      </Case>
      <Case name="LabeledText: required, too long for its line">
        <LabeledText isRequired label="PAN" value="ABCPD1234E" />
        <LabeledText
          showScrollIndicator
          label="Email id"
          value="venkatanarasimha.rajuvaripeta.investments@mail.example"
        />
      </Case>
      <Case name="KycStepView: pending, under process, rejected, approved">
        {STEP_STATES.map(([kycStatus, stepStatus]) => (
          <KycStepView
            key={`${kycStatus} ${stepStatus}`}
            stepLabel="Bank details"
            stepCardLabel="Link your bank account"
            statusTextLabel="Bank"
            kycStatus={kycStatus}
            stepStatus={stepStatus}
            rejectionDetails={REJECTION}
            onButtonPress={() => showToast('success', 'The step opens')}
          />
        ))}
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
});
