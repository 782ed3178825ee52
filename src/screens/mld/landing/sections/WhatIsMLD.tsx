/*
 * Explains what an MLD is and what it pays, in a wording that depends on the debenture. The
 * balanced variant starts with a definition, the accelerator with a lead-in to the parameters.
 * After that both run the same way: the parameter cards, a worked example, three charts of market
 * conditions, an invest button and the risk note.
 */
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Diagram } from '@/components/bonds/Diagram';
import { TINT } from '@/components/bonds/SectionCard';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { isAccelerator } from '../../variant';
import { Band, BandTitle } from '../Band';
import { ExploreButtons } from '../ExploreButtons';
import { HorizontalScrollableCards } from './HorizontalScrollableCards';
import { parametersOf } from './parameters';
import { WorkedExample } from './WorkedExample';

const DEFINITION =
  'A Market Linked Debenture (MLD) is a hybrid investment. It is issued in the form of a bond, but instead of paying fixed interest, its return depends on an underlying market, such as the Nifty 50 or the Nifty 100 Index.';

const RISK_NOTE =
  'Investments in debt securities/municipal debt securities/securitised debt instruments are subject to risks including delay and/or default in payment. Read all the offer related documents carefully.';

/**
 * The path is the React key as well as the picture's source. The alt texts carry the message of
 * the charts for readers who can't see them, and name both variants, because the charts are shown
 * for either.
 */
const CHARTS = [
  {
    path: 'images/webp/Chart1.webp',
    alt: 'If the Nifty 50 falls, your principal is repaid in full, with the minimum return of your MLD.',
  },
  {
    path: 'images/webp/Chart2.webp',
    alt: 'If the Nifty 50 rises moderately, the Balanced MLD pays all of the rise, and the 1.5x Nifty MLD 1.5 times the rise.',
  },
  {
    path: 'images/webp/Chart3.webp',
    alt: 'If the Nifty 50 rises strongly, your return stops at the cap: 30% for the Balanced MLD, 33% for the 1.5x Nifty MLD.',
  },
];

/**
 * The box and the badge both derive their margins from this height, so change it here and not in
 * the styles.
 */
const BADGE_HEIGHT = 30;

export function WhatIsMLD({ asset }: { asset?: AssetRecord }) {
  // Without a debenture the section counts as balanced, which matches the fallback in the heading.
  const isBalanced = !isAccelerator(asset);
  // The invest button doesn't depend on the debenture's category, unlike the one in the heading,
  // so the page offers a way to invest even when it was opened for a matured one.
  return (
    <Band background={TINT}>
      {isBalanced && (
        <>
          <BandTitle title="What are MLDs?" />
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
            {DEFINITION}
          </Text>
        </>
      )}
      <View style={styles.box}>
        <View style={styles.badge}>
          <Text
            role="heading"
            defaultStyle={TextStyles.Compact.Semibold.S}
            color="static.always-white"
          >
            {isBalanced ? 'MLD Features' : 'How MLDs give you returns'}
          </Text>
        </View>
        {!isBalanced && (
          <Text defaultStyle={TextStyles.Compact.Medium.S} style={[styles.centred, styles.lead]}>
            Almost all MLD have the following parameters:
          </Text>
        )}
        <HorizontalScrollableCards parameters={parametersOf(!isBalanced)} />
      </View>
      <WorkedExample asset={asset} />
      <BandTitle title="Returns you will receive under different Market Conditions at Maturity" />
      {CHARTS.map((chart) => (
        <Diagram key={chart.path} {...chart} height={400} />
      ))}
      <ExploreButtons />
      <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']} color="mid" style={styles.centred}>
        {RISK_NOTE}
      </Text>
    </Band>
  );
}

/**
 * The badge sits astride the top border of the box. At a height of 30, its margin of -15 lifts
 * half of it above the border, and the box's own margin of 15 makes room for that half, so it
 * doesn't cover the text before it.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  box: {
    marginTop: BADGE_HEIGHT / 2,
    paddingBottom: Space.S5,
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: Radius.L,
    backgroundColor: legacyColors.background,
  },
  badge: {
    alignSelf: 'center',
    justifyContent: 'center',
    height: BADGE_HEIGHT,
    marginTop: -BADGE_HEIGHT / 2,
    paddingHorizontal: Space.S7,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  lead: { marginTop: Space.S6, paddingHorizontal: Space.S7 },
});
