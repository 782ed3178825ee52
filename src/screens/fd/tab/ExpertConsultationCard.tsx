/*
 * Offers a call with an expert: a title beside a picture of the team, and a button that runs the
 * function from the `useExpertCall` hook. While the page loads, a placeholder stands in for the
 * card.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { useExpertCall } from '@/hooks/useExpertCall';
import { ASSET_HOST } from '@/settings/company';
import { Text } from '@/theme/typography';
import { PrimaryButton } from './PrimaryButton';
import { scaledWidth, styles as shared } from './styles';

export function ExpertConsultationCard({ fdLoader }: { fdLoader: boolean }) {
  // Called ahead of the loading check to keep the order of hooks the same on each render.
  const bookCall = useExpertCall();
  if (fdLoader) {
    return (
      <SkeletonLoader
        width="90%"
        height={150}
        borderRadius={8}
        marginHorizontal={scaledWidth(16)}
      />
    );
  }
  return (
    <View style={[shared.card, shared.margins, styles.card]}>
      <View style={[shared.row, styles.head]}>
        <Text style={[shared.subtitle, styles.title]}>{'Free Consultation\nwith FD Experts'}</Text>
        <Picture uri={`${ASSET_HOST}app/images/fd/experts.webp`} style={styles.team} />
      </View>
      <PrimaryButton label="Schedule now" icon="phone-call-01" onPress={bookCall} />
    </View>
  );
}

/**
 * On a narrow screen the picture gives way and the title keeps its width. The aspect ratio
 * supplies the height: 110 wide is 66 high, 55 wide is 33.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  head: { justifyContent: 'space-between', gap: 16 },
  title: { flexShrink: 0 },
  team: { flexShrink: 1, width: scaledWidth(110), aspectRatio: 110 / 66 },
});
