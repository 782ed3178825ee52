import { StyleSheet } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { ReasonCard } from '@/components/bonds/sections/ReasonCard';
import { reasonsOf } from '@/components/bonds/sections/reasons';
import Colors from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  bond?: AssetRecord;
}

/** The reasons to invest. */
export function BondFeaturesComponent({ bond }: Props) {
  return (
    <SectionCard title={`What we like about ${bond?.productName ?? ''}`}>
      {reasonsOf(bond?.whyInvest).map((reason, index) => {
        const [lead, detail] = reason.split(':');
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a reason is identified by its position
          <ReasonCard key={index} position={index + 1}>
            {detail === undefined ? lead : <Text style={styles.lead}>{lead}</Text>}
            {!!detail && `:${detail}`}
          </ReasonCard>
        );
      })}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  lead: { ...TextStyles.Compact.Bold.S, color: Colors.secondary },
});
