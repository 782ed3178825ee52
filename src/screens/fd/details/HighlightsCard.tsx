/*
 * Sums up an offer in two rows: two highlights with an icon each on one card, then the minimum
 * amount and the lock-in period on cards of equal width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Figure } from '@/components/common/text/Figure';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';

export function HighlightsCard({ offer }: { offer: Partial<FdProduct> }) {
  const { theme } = useTheme();
  // Highlights are picked by position: index 3 goes with the shield and index 2 with the
  // regulator's picture, so the order of the list matters. With a shorter list, or while the offer
  // loads, the icons stay and their texts are empty. A minimum of 0 is turned into undefined
  // before formatting, so it counts as missing and not as an amount.
  const { highlights = [], minAmt, lockIn } = offer;
  return (
    <View style={styles.section}>
      <Card style={styles.row}>
        <Highlight text={highlights[3]?.text}>
          <Svg icon="shield-tick" size={32} stroke={Color.Icon.validation.success[theme]} />
        </Highlight>
        <Highlight text={highlights[2]?.text}>
          <Picture uri={`${ASSET_HOST}app/images/icons/rbi.png`} style={styles.regulator} />
        </Highlight>
      </Card>
      <View style={styles.row}>
        <Card style={styles.column}>
          <Figure label="Minimum Investment" value={formatRupees(minAmt || undefined)} />
        </Card>
        <Card style={styles.column}>
          <Figure label="Lock-in Period" value={lockIn} />
        </Card>
      </View>
    </View>
  );
}

/**
 * Both highlights have `flex: 1`, so each takes half of the row whatever the length of its text.
 */
function Highlight({ text, children }: { text?: string; children: ReactNode }) {
  return (
    <View style={styles.highlight}>
      {children}
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.centred}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  row: { flexDirection: 'row', gap: Space.S6 },
  highlight: { flex: 1, alignItems: 'center', gap: Space.S5 },
  regulator: { width: 92, height: 32 },
  centred: { textAlign: 'center' },
  column: { flex: 1 },
});
