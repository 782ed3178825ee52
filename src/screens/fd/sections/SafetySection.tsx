/*
 * Explains in one card how deposits are insured and regulated, and ends with a button that opens
 * the partner. The content is a stack of blocks: heading and picture, the insurance fact, the
 * regulator's logo, the regulation fact. The design changes only the line break in the heading,
 * the size of the logo and the skeleton.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { openPartner } from '@/components/fd/openPartner';
import { isNarrow } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Card } from './Card';
import type { FdSectionProps } from './design';
import { PrimaryButton } from './PrimaryButton';
import { SectionSkeleton } from './SectionSkeleton';
import { scaledHeight, scaledWidth, styles as shared } from './styles';

/** Deposit insurance and regulation details. */
export function SafetySection({ design, fdLoader }: FdSectionProps) {
  // Called before the loading check so that the hook runs on every render.
  const { theme } = useTheme();
  // The heading has a fixed line break only on the tab and only if isNarrow is false. Otherwise it
  // wraps by itself, because a forced break on a narrow screen could leave short, ragged lines.
  const isTab = design === 'tab';
  if (fdLoader) {
    return <SectionSkeleton design={design} height={250} />;
  }
  // Shared by the two blocks that end in a dividing line. The colour is added here because it
  // follows the theme. The last fact goes without, as the button comes next.
  const ruled = [styles.ruled, { borderBottomColor: Color.Stroke.default[theme] }];
  return (
    <Card style={[shared.margins, styles.card]}>
      <View style={styles.head}>
        <Text role="heading" defaultStyle={shared.title}>
          {isTab && !isNarrow
            ? 'Are FDs with Small Finance\nBanks & NBFCs Safe?'
            : 'Are FDs with Small Finance Banks & NBFCs Safe?'}
        </Text>
        <Picture uri={`${ASSET_HOST}app/images/fd/digcc-safety.png`} style={styles.insurance} />
      </View>
      <View style={ruled}>
        <Fact lead="Small Finance Bank FDs are insured by" fact="DICGC for up to ₹5 Lakh" />
      </View>
      <View style={ruled}>
        <Picture
          uri={`${ASSET_HOST}app/images/icons/rbi.png`}
          alt="RBI"
          style={isTab ? styles.regulator : styles.wideRegulator}
        />
      </View>
      <Fact lead="Small Finance Bank & NBFC FDs" fact="are regulated by the RBI" />
      <PrimaryButton label="Book FD Now" onPress={() => openPartner()} />
    </Card>
  );
}

/**
 * Sets a statement in two centred lines, an introduction in body text and the point itself in
 * bold. They are separate Text elements, so the second starts on a new line at any width.
 */
function Fact({ lead, fact }: { lead: string; fact: string }) {
  return (
    <View>
      <Text defaultStyle={shared.bodyText} style={styles.centred}>
        {lead}
      </Text>
      <Text defaultStyle={shared.boldText} style={styles.centred}>
        {fact}
      </Text>
    </View>
  );
}

/**
 * In ruled, the padding below the content equals the card's gap, so the line has the same space
 * above and below it. The logo has a scaled size on the tab, while on a page it fills the width at
 * a height of 70.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S9 },
  head: { gap: Space.S7 },
  insurance: { width: '100%', height: 100 },
  ruled: { alignItems: 'center', paddingBottom: Space.S9, borderBottomWidth: 1 },
  regulator: { width: scaledWidth(154), height: scaledHeight(54) },
  wideRegulator: { width: '100%', height: 70 },
  centred: { textAlign: 'center' },
});
