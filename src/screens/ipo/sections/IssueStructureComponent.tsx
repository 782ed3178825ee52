/*
 * Wraps the table of an issue's series in a titled card, with a placeholder for absent values.
 */
import { StyleSheet } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { StructureTable } from '../StructureTable';

interface Props {
  assetDetails: AssetRecord;
}

export function IssueStructureComponent({ assetDetails: { series } }: Props) {
  // Covers both a record without `series` and an empty list, so no card without rows appears.
  if (!series?.length) return null;
  return (
    <SectionCard title="Issue Structure" style={styles.card}>
      <StructureTable series={series} placeholder={MISSING} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  // Six columns need the width on a narrow phone.
  card: { paddingHorizontal: Space.S5 },
});
