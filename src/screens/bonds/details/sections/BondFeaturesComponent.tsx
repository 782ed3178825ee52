import { StyleSheet } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { ReasonsCard } from '@/components/bonds/sections/ReasonsCard';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  bond?: AssetRecord;
}

function withBoldLead(reason: string) {
  const [lead, detail] = reason.split(':');
  return (
    <>
      {detail === undefined ? lead : <Text style={styles.lead}>{lead}</Text>}
      {!!detail && `:${detail}`}
    </>
  );
}

/** The reasons to invest. */
export function BondFeaturesComponent({ bond }: Props) {
  return (
    <ReasonsCard
      title={`What we like about ${bond?.productName ?? ''}`}
      whyInvest={bond?.whyInvest}
      iconSize={32}
      renderReason={withBoldLead}
    />
  );
}

const styles = StyleSheet.create({
  lead: { ...TextStyles.Compact.Bold.S, color: legacyColors.secondary },
});
