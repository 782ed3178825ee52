import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { StructureTable } from '../StructureTable';

interface Props {
  assetDetails: AssetRecord;
}

export function IssueStructureComponent({ assetDetails: { series } }: Props) {
  if (!series?.length) return null;
  return (
    <SectionCard title="Issue Structure">
      <View style={styles.table}>
        <StructureTable series={series} placeholder={MISSING} />
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  // Six columns need part of the card's padding on a narrow phone.
  table: { marginHorizontal: -Space.S5 },
});
