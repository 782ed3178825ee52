import { StyleSheet, View } from 'react-native';
import type { KYCStatus } from '@/constants/kyc';
import { scaleWidth } from '@/constants/metrics';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const UNFINISHED = {
  text: 'Complete your KYC and get upto ₹200 cash back and 0.25% offer benefit on your 1st Investment.',
  backgroundColor: GlobalColors['amber-yellow'][500],
};

const BANNERS: Partial<Record<KYCStatus, { text: string; backgroundColor: string }>> = {
  NOT_STARTED: UNFINISHED,
  IN_PROGRESS: UNFINISHED,
  COMPLETED: UNFINISHED,
  REJECTED: {
    text: 'Oops! Your KYC has been rejected, complete your KYC now to earn attractive rewards.',
    backgroundColor: GlobalColors.red[500],
  },
  SUCCESSFUL: {
    text: 'Thank you for submitting your details. You will receive a confirmation on email/whatsapp soon. Meanwhile, you can start investing to earn ₹200 cashback and 0.25% offer benefit on your 1st transaction.',
    backgroundColor: GlobalColors['emerald-green'][500],
  },
};

export function KycBannerText({ kycStatus }: { kycStatus: KYCStatus }) {
  const banner = BANNERS[kycStatus];
  if (!banner) return null;
  return (
    <View style={[styles.banner, { backgroundColor: banner.backgroundColor }]}>
      <Text defaultStyle={TextStyles.Paragraph.Regular.M} style={styles.text}>
        {banner.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: Space.S6, paddingHorizontal: scaleWidth(Space.S7) },
  text: { color: GlobalColors.white },
});
