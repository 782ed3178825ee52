/*
 * Opens the landing page with the pitch for one of two variants: a title, the minimum amount and a
 * checklist. The variant follows from the debenture that the page was opened for, and both pitches
 * have the same shape, so the markup is shared. What a pitch leaves out, such as the info text, is
 * left out of the page.
 */
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { FACE_VALUE_NOTE } from '../../figures';
import { isAccelerator } from '../../variant';
import { Band } from '../Band';
import { ExploreButtons } from '../ExploreButtons';
import { type Feature, FeatureList } from '../FeatureList';

interface Pitch {
  title: string;
  /**
   * Without it, no info icon follows the title.
   */
  info?: string;
  checklist: readonly Feature[];
}

/**
 * Also the pitch for a page without a matching debenture. The percentages are fixed text, not read
 * from the record.
 */
const BALANCED: Pitch = {
  title:
    'Invest in Nifty Upside with Minimum 14% Returns and 100% Principal Protection at Maturity',
  info: `You will get a minimum return of 14% on your investment at Maturity AND your entire principal is protected (100% of invested amount) even in case of a heavy loss in the Nifty 50 Index.\n${FACE_VALUE_NOTE}`,
  checklist: [
    { text: 'Minimum Assured 14% Returns at Maturity' },
    { text: 'Zero Downside Risk' },
    { text: 'Anytime Liquidity', explainsLiquidity: true },
  ],
};

/**
 * Has no info text, and its liquidity entry lacks the flag that would add an explaining icon.
 */
const ACCELERATOR: Pitch = {
  title: 'Get 1.5x Nifty 50 returns at Matutrity',
  checklist: [
    { text: 'Anytime Liquidity' },
    { text: '1.5X Nifty 50 returns' },
    { text: '100% Principal Protection at Maturity' },
  ],
};

export function Heading({ asset }: { asset?: AssetRecord }) {
  const { title, info, checklist } = isAccelerator(asset) ? ACCELERATOR : BALANCED;
  // The invest button depends on the category, so a matured debenture keeps its pitch but loses
  // the button here. Without a debenture, the optional chaining gives undefined and there is no
  // button either.
  return (
    <Band>
      <View style={styles.titleRow}>
        <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
          {title}
        </Text>
        {!!info && <InfoButton topic="minimum returns and principal protection" text={info} />}
      </View>
      <Text defaultStyle={TextStyles.Compact.Regular.M} color="mid" style={styles.subtitle}>
        Start investing at just ₹1,00,000
      </Text>
      {asset?.category === 'live' && <ExploreButtons />}
      <View style={styles.checklist}>
        <FeatureList marker="check" features={checklist} />
      </View>
    </Band>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves room for the icon beside it.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S3 },
  title: { flexShrink: 1, color: legacyColors.secondary, fontWeight: 'bold', textAlign: 'center' },
  subtitle: { textAlign: 'center' },
  checklist: { alignSelf: 'center', maxWidth: '100%', marginTop: Space.S3 },
});
