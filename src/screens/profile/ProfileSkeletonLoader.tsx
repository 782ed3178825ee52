import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { ProfileHeaderSkeleton } from '@/components/kyc/ProfileHeader';
import { Radius, Space } from '@/theme/tokens';
import { pageStyles } from './pageStyles';

const ROWS = [1, 2, 3, 4];

export function ProfileSkeletonLoader() {
  return (
    <View style={styles.page}>
      <ProfileHeaderSkeleton />
      <View aria-busy aria-label="Loading">
        <SkeletonLoader width="100%" height={96} />
        <View style={pageStyles.profileCard}>
          <SkeletonLoader width="30%" height={23} borderRadius={Radius.XS} />
          {ROWS.map((row) => (
            <View key={row} style={styles.lines}>
              <TextLines />
            </View>
          ))}
        </View>
        <DashedDivider />
        <View style={pageStyles.steps}>
          {ROWS.map((row) => (
            <StepSkeleton key={row} />
          ))}
        </View>
      </View>
    </View>
  );
}

function TextLines() {
  return (
    <>
      <SkeletonLoader width="45%" height={18} borderRadius={Radius.XS} />
      <SkeletonLoader width="70%" height={20} borderRadius={Radius.XS} />
    </>
  );
}

function StepSkeleton() {
  return (
    <View style={pageStyles.step}>
      <SkeletonLoader width="35%" height={21} borderRadius={Radius.XS} />
      <View style={pageStyles.stepCard}>
        <View style={pageStyles.stepStatus}>
          <SkeletonLoader width={24} height={24} borderRadius={Radius.ROUND} />
          <View style={[pageStyles.stepTexts, styles.lines]}>
            <TextLines />
          </View>
        </View>
        <SkeletonLoader width={104} height={48} borderRadius={Radius.ROUND} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  lines: { gap: Space.S5 },
});
