/*
 * Draws a band with a heading, a badge and three figures about the booking platform. All of its
 * content is fixed in the code; the props choose only the design and whether a placeholder takes
 * its place. Colours and placeholder height come from a table keyed by design. The figures share
 * one layout in both designs, but the tab draws an icon on a coloured square where the page loads
 * a picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { ASSET_HOST } from '@/settings/company';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { FdSectionProps } from './design';
import { styles as shared } from './styles';

/**
 * Each entry carries both images: `icon` is drawn in the tab design, `picture` is the file name
 * loaded in the page design. `figure` is also the React key, so it must be unique in the list.
 */
const FIGURES = [
  { figure: '1.5 Lakh+', description: 'Happy Investors', icon: 'users-01', picture: 'icon-1.png' },
  { figure: '100%', description: 'On-time payments', icon: 'clock-check', picture: 'icon-2.png' },
  { figure: 'Zero', description: 'Defaults till Date', icon: 'circle', picture: 'icon-3.png' },
];

const GREY = GlobalColors['slate-gray'];
const GREEN = GlobalColors['emerald-green'];
const { white } = GlobalColors;

/**
 * LinearGradient needs at least two colours, so the tab repeats one grey to get a flat background,
 * while the page fades from white to grey. `as const` keeps each pair a tuple rather than an array
 * of unknown length. `height` sizes only the placeholder; the real band grows with its content.
 */
const DESIGNS = {
  tab: { background: [GREY[50], GREY[50]], badge: GREEN[100], badgeText: GREEN[700], height: 280 },
  page: { background: [white, GREY[100]], badge: GREEN[700], badgeText: white, height: 200 },
} as const;

export function TrustCardComponent({ design, fdLoader }: FdSectionProps) {
  const { background, badge, badgeText, height } = DESIGNS[design];
  // The placeholder takes the height of the chosen design, 280 in the tab and 200 on a page, so
  // that the sections below move less when the content arrives.
  if (fdLoader) return <SkeletonLoader width="100%" height={height} />;
  return (
    <LinearGradient colors={background} style={[shared.band, styles.centred]}>
      <Text role="heading" defaultStyle={shared.title}>
        {"India's Most-Trusted\nFD Booking Platform"}
      </Text>
      <View style={[shared.row, styles.badge, { backgroundColor: badge }]}>
        <Svg icon="check-circle" size={20} stroke={badgeText} />
        <Text defaultStyle={TextStyles.Compact.Semibold.S} style={{ color: badgeText }}>
          100% Safe & Secure
        </Text>
      </View>
      <View style={styles.figures}>
        {FIGURES.map(({ figure, description, icon, picture }) => (
          <View key={figure} style={styles.figure}>
            {design === 'tab' ? (
              <View style={styles.icon}>
                <Svg icon={icon} stroke={white} />
              </View>
            ) : (
              <Picture
                uri={`${ASSET_HOST}app/images/fd/trust-card/${picture}`}
                style={styles.picture}
              />
            )}
            <Text defaultStyle={shared.boldText}>{figure}</Text>
            <Text
              defaultStyle={TextStyles.Compact.Regular.XS}
              color="mid"
              style={styles.centredText}
            >
              {description}
            </Text>
          </View>
        ))}
      </View>
    </LinearGradient>
  );
}

/**
 * `centred` would shrink the row of figures to its content, so `figures` stretches itself back to
 * the full width, and `flex: 1` then splits it evenly: 330 becomes three columns of 110.
 * `centredText` is needed as well, because centring a text's box does not centre its wrapped
 * lines.
 */
const styles = StyleSheet.create({
  badge: {
    gap: Space.S5,
    paddingVertical: Space.S5,
    paddingHorizontal: Space.S6,
    borderRadius: Radius.M,
  },
  figures: { alignSelf: 'stretch', flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center' },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginBottom: Space.S5,
    borderRadius: Radius.M,
    backgroundColor: Color.Fill.brand.primary.LIGHT,
  },
  picture: { width: 30, height: 30, marginBottom: Space.S5 },
  centredText: { textAlign: 'center' },
  centred: { alignItems: 'center' },
});
