import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Diagram } from '@/components/bonds/Diagram';
import { SectionCard } from '@/components/bonds/SectionCard';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { TAB_LIST } from '@/components/common/tabs/tabList';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { EstimateLink } from '../../EstimateLink';
import { hasKnownDates, isAccelerator } from '../../variant';
import { maturityNote } from './maturityNote';

interface Props {
  assetDetails: AssetRecord;
}

const PICTURES = {
  table: {
    label: 'View Table',
    path: 'images/webp/howMuchReturnTableMob.webp',
    alt: "Table of the MLD's return at maturity for rises and falls of the Nifty 50 Index. It stays between the floor and the cap.",
  },
  graph: {
    label: 'View Graph',
    path: 'images/webp/howMuchReturnGraphMob.webp',
    alt: "Graph of the MLD's return at maturity: flat at the floor, then rising with the Nifty 50 Index, then flat at the cap.",
  },
} as const;

type Mode = keyof typeof PICTURES;

const MODES: readonly Mode[] = ['table', 'graph'];

/** How the return follows from that of the index. */
export function HowAsset({ assetDetails }: Props) {
  const isBalanced = !isAccelerator(assetDetails);
  return (
    <SectionCard title="How Much Return will I get?">
      {isBalanced && <BalancedTerms assetDetails={assetDetails} />}
      <View style={isBalanced && styles.band}>
        <EstimateLink asset={assetDetails} />
      </View>
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M} style={styles.centred}>
        {isBalanced ? 'Returns Summary' : 'Payoff Summary'}
      </Text>
      {isBalanced ? <TableOrGraph /> : <Payoff mode="table" />}
    </SectionCard>
  );
}

function BalancedTerms({ assetDetails }: Props) {
  const { multiplier = '', maxReturns = '', minReturns = '' } = assetDetails;
  return (
    <>
      <View style={styles.terms}>
        <Text defaultStyle={TextStyles.Paragraph.Medium.S} style={styles.sentence}>
          {`Balanced MLD Returns will be ${multiplier}x Nifty 50 Index Returns, with Cap of ${maxReturns}% and a Floor of ${minReturns}%, and 100% Principal Protection`}
        </Text>
        <InfoButton
          topic="Cap and Floor"
          text={`Cap signifies the maximum returns in the MLD product that will be received on Maturity.\nFloor signifies the minimum returns in the MLD product that will be received on Maturity.\n${maturityNote(assetDetails)}`}
        />
      </View>
      {hasKnownDates(assetDetails) && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
          For computing Nifty 50 Index Returns, the Initial Fixing Date would be 31st Aug 2023 and
          the Final Fixing Date would be the average Nifty 50 Index levels of 26th Jun 2025 and 31st
          Jul 2025
        </Text>
      )}
    </>
  );
}

function TableOrGraph() {
  const [selected, setSelected] = useState<Mode>('table');
  return (
    <>
      <View {...TAB_LIST} style={styles.segments}>
        {MODES.map((mode) => (
          <Pressable
            key={mode}
            role="tab"
            aria-selected={mode === selected}
            hitSlop={Space.S2}
            onPress={() => setSelected(mode)}
            style={[styles.segment, mode === selected && styles.selected]}
          >
            <Text
              defaultStyle={TextStyles.Compact.Medium.S}
              color={mode === selected ? 'static.always-white' : 'static.always-black'}
            >
              {PICTURES[mode].label}
            </Text>
          </Pressable>
        ))}
      </View>
      <Payoff mode={selected} />
    </>
  );
}

function Payoff({ mode }: { mode: Mode }) {
  const { path, alt } = PICTURES[mode];
  return <Diagram path={path} alt={alt} height={500} />;
}

const styles = StyleSheet.create({
  terms: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  sentence: { flex: 1 },
  band: {
    paddingVertical: Space.S6,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GlobalColors['slate-gray'][100],
  },
  centred: { textAlign: 'center' },
  segments: {
    flexDirection: 'row',
    padding: Space.S2,
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: Radius.ROUND,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 38,
    borderRadius: Radius.ROUND,
  },
  selected: { backgroundColor: legacyColors.secondary },
});
