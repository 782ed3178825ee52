import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Svg } from '@/components/common/Svg';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { ORANGE, styles as shared } from './styles';

const GREEN = GlobalColors['emerald-green'];

const FIGURES = [
  { figure: '1.5 Lakh+', description: 'Happy Investors', icon: 'users-01' },
  { figure: '100%', description: 'On-time payments', icon: 'clock-check' },
  { figure: 'Zero', description: 'Defaults till Date', icon: 'circle' },
];

export function TrustCardComponent({ fdLoader }: { fdLoader: boolean }) {
  if (fdLoader) return <SkeletonLoader width="100%" height={280} />;
  return (
    <View style={[shared.band, styles.band]}>
      <Text style={shared.title}>{"India's Most-Trusted\nFD Booking Platform"}</Text>
      <View style={[shared.row, styles.badge]}>
        <Svg icon="check-circle" size={20} stroke={GREEN[700]} />
        <Text style={styles.badgeText}>100% Safe & Secure</Text>
      </View>
      <View style={[shared.row, styles.figures]}>
        {FIGURES.map(({ figure, description, icon }) => (
          <View key={figure} style={styles.figure}>
            <View style={styles.icon}>
              <Svg icon={icon} stroke="white" />
            </View>
            <Text style={shared.boldText}>{figure}</Text>
            <Text style={styles.description}>{description}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: GlobalColors['slate-gray'][50] },
  badge: {
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: GREEN[100],
  },
  badgeText: { fontSize: 14, fontWeight: '600', color: GREEN[700] },
  figures: { alignItems: 'flex-start', alignSelf: 'stretch' },
  figure: { flex: 1, alignItems: 'center' },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginBottom: 8,
    borderRadius: 8,
    backgroundColor: ORANGE,
  },
  description: { fontSize: 12, color: GlobalColors['slate-gray'][500], textAlign: 'center' },
});
