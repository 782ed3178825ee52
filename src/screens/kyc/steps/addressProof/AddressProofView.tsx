import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { scaleWidth } from '@/constants/metrics';
import { useAction } from '@/hooks/useAction';
import { failureText } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { editStep, goToStep, selectKYCState } from '@/store/userKYC/userKYC';
import { FontSize, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { joinLastWords } from '@/utils/text';
import { RejectionNotice } from '../RejectionNotice';
import type { StepProps } from '../step';
import { DigioKYCModal } from './DigioKYCModal';
import { applyResult, type DigioResult, requestLink } from './digiLocker';
import { useAwaitedDocuments } from './useAwaitedDocuments';

const ICON = `${ASSET_HOST}app/images/webp/docvault/digilocker-icon.webp`;
const ICON_SIZE = Math.min(scaleWidth(48), 48);

const SHARE_AGAIN = 'Please share your documents again, or upload new copies.';

export function AddressProofView({ remarks = [] }: StepProps) {
  const dispatch = useAppDispatch();
  const { kycMode, loading } = useAppSelector(selectKYCState);
  const areAwaited = useAwaitedDocuments();
  // `opening` counts the links, since the server may send the same URL twice.
  const [locker, setLocker] = useState({ show: false, url: '', opening: 0 });

  const [openDigiLocker, isOpening] = useAction(
    async () => {
      const { eventName } = ANALYTICS_EVENTS.US_KYC_DocumentUpload_Click_Digilocker;
      AnalyticsService.logEvent({ eventName });
      const url = await requestLink();
      setLocker(({ opening }) => ({ show: true, url, opening: opening + 1 }));
    },
    {
      onError: (error) =>
        showToast('error', failureText(error, 'Unable to initiate DigiLocker verification')),
    },
  );

  function closeDigiLocker(result: DigioResult) {
    // A late result of an earlier opening must not close the current one.
    setLocker((now) => (now.opening === locker.opening ? { ...now, show: false } : now));
    void applyResult(result);
  }

  function uploadManually() {
    const { eventName } = ANALYTICS_EVENTS.US_KYC_DocumentUpload_Click_Manual;
    AnalyticsService.logEvent({ eventName });
    const move = kycMode === 'EDIT' ? editStep : goToStep;
    dispatch(move({ step: 'ADDRESS_DETAILS' }));
  }

  return (
    <View>
      {remarks.length > 0 && !areAwaited && (
        <View style={styles.rejection}>
          <RejectionNotice remarks={remarks} advice={SHARE_AGAIN} />
        </View>
      )}
      <DashedDivider />
      {areAwaited && (
        <>
          <AwaitedNote />
          <DashedDivider />
        </>
      )}
      <Touchable
        aria-busy={isOpening}
        // DigiLocker takes a moment to slide over it.
        disabled={loading || locker.show}
        pressedOpacity={0.6}
        onPress={openDigiLocker}
        style={styles.lockerRow}
      >
        {isOpening ? (
          <ActivityIndicator color={GlobalColors['brand-orange'][500]} style={styles.icon} />
        ) : (
          <Picture uri={ICON} style={styles.icon} />
        )}
        <View style={styles.lockerTexts}>
          <Text
            defaultStyle={TextStyles.Title[areAwaited ? '3XS' : '2XS']}
            style={styles.lockerText}
          >
            {areAwaited ? 'Open DigiLocker again' : 'Upload via DigiLocker'}
          </Text>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.lockerText}>
            {areAwaited
              ? 'Only if you have not shared all your documents.'
              : 'Link your Digilocker account to upload documents in a secure and easy way.'}
          </Text>
        </View>
      </Touchable>
      <DashedDivider />
      <Pressable
        role="button"
        disabled={loading}
        onPress={uploadManually}
        style={({ pressed }) => [styles.manualRow, pressed && styles.manualRowPressed]}
      >
        <Text defaultStyle={styles.manualText}>{'Or, upload manually '}</Text>
      </Pressable>
      {locker.url !== '' && (
        <DigioKYCModal
          key={locker.opening}
          show={locker.show}
          redirectionURL={locker.url}
          onClose={closeDigiLocker}
        />
      )}
    </View>
  );
}

const AwaitedNote = () => (
  <View style={styles.lockerRow}>
    <ActivityIndicator aria-hidden color={GlobalColors['brand-orange'][500]} style={styles.icon} />
    <View style={styles.lockerTexts}>
      <AlertText role="status" defaultStyle={TextStyles.Title['2XS']}>
        {joinLastWords('Your documents are on their way')}
      </AlertText>
      <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.lockerText}>
        DigiLocker is sending them to us. The next step opens as soon as they are here.
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  rejection: { paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
  lockerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    paddingVertical: Space.S9,
    paddingHorizontal: Space.S7,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  lockerTexts: { flex: 1, gap: Space.S4 },
  lockerText: { color: GlobalColors['slate-gray'][900] },
  manualRow: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Math.max(scaleWidth(90), 90),
    backgroundColor: GlobalColors.white,
  },
  manualRowPressed: { backgroundColor: GlobalColors.strokeDefault },
  manualText: {
    fontSize: FontSize.M,
    fontWeight: FontWeight.Medium,
    color: GlobalColors['slate-gray'][500],
  },
});
