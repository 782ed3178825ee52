/*
 * Shows one large picture that opens the partner, above a row of benefit tiles, all inside a Band.
 * The design decides which picture file is used and which kind of tile BENEFITS is mapped to: icon
 * tiles on the tab, picture tiles on a page. While fdLoader is set, a single skeleton takes the
 * place of the whole band.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { isNarrow, scaleHeight } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Band } from './Band';
import type { FdSectionProps } from './design';
import { styles as shared } from './styles';

const PICTURES = `${ASSET_HOST}app/images/fd/`;
/**
 * The tab reads only the icon of an entry and a page only the picture, so a new entry needs both.
 * The text also serves as the React key and therefore has to be unique; its \n sets where the line
 * breaks.
 */
const BENEFITS = [
  { text: 'Easy\nWithdrawal', icon: 'check-square', picture: 'benefit-2.png' },
  { text: '100% Digital\nprocess', icon: 'phone-01', picture: 'benefit-3.png' },
];

export function BenefitsSection({ design, fdLoader }: FdSectionProps) {
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, and fdLoader changes between renders.
  const { theme } = useTheme();
  if (fdLoader) return <SkeletonLoader width="100%" height={200} />;

  const isTab = design === 'tab';
  return (
    <Band design={design} title="Benefits with Parvel Money">
      <Touchable aria-label="Book an FD without a new bank account" onPress={() => openPartner()}>
        <Picture
          uri={PICTURES + (isTab ? 'benefit-1.webp' : 'benefit-1.png')}
          style={[shared.image, isTab ? styles.tallPicture : styles.picture]}
        />
      </Touchable>
      <View style={styles.tiles}>
        {BENEFITS.map(({ text, icon, picture }) =>
          isTab ? (
            <BenefitCommonCard
              key={text}
              icon={<Svg icon={icon} size={58} strokeWidth={2.67} stroke={Color.Icon.mid[theme]} />}
              text={text}
            />
          ) : (
            <BenfitCommonCard key={text} url={PICTURES + picture} text={text} />
          ),
        )}
      </View>
    </Band>
  );
}

/** A benefit with its icon, on the tab. */
export function BenefitCommonCard({ icon, text }: { icon: ReactNode; text: string }) {
  // The fill depends on the theme, so it is looked up on render and added inline; the style sheet
  // below is built once, when the module loads, and cannot follow a change of theme.
  const { theme } = useTheme();
  return (
    <View style={[styles.tile, styles.centred, { backgroundColor: Color.Fill.default[theme] }]}>
      {icon}
      <Text defaultStyle={shared.subtitle} style={styles.centredText}>
        {text}
      </Text>
    </View>
  );
}

/** A benefit with its picture, on a page. */
function BenfitCommonCard({ url, text }: { url: string; text: string }) {
  // The tile is at least 200 high and spreads its content, so the picture sits at the top and the
  // text at the bottom, which lines up neighbouring tiles whose texts differ in length.
  const { theme } = useTheme();
  return (
    <View style={[styles.tile, styles.tall, { backgroundColor: Color.Fill.default[theme] }]}>
      <Picture uri={url} style={styles.tilePicture} />
      <Text defaultStyle={shared.subtitle}>{text}</Text>
    </View>
  );
}

/**
 * The tab picture grows with the screen but does not shrink below 280: if scaleHeight(280) gives
 * 250, the height is 280; if it gives 310, it is 310. In centred and tall, paddingHorizontal
 * overrides the horizontal part of the padding set by tile, while the vertical part stays
 * Space.S7.
 */
const styles = StyleSheet.create({
  picture: { height: 280 },
  tallPicture: { height: Math.max(scaleHeight(280), 280) },
  tiles: { flexDirection: 'row', gap: Space.S9 },
  tile: { flex: 1, gap: Space.S6, padding: Space.S7, borderRadius: Radius.M },
  centred: { alignItems: 'center', paddingHorizontal: Space.S5 },
  centredText: { textAlign: 'center' },
  tall: {
    justifyContent: 'space-between',
    minHeight: 200,
    paddingHorizontal: isNarrow ? Space.S5 : Space.S7,
  },
  tilePicture: { width: 75, height: 70 },
});
