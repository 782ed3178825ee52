import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { RiskTable } from '@/components/bonds/sections/RiskTable';
import { riskRows } from './riskRows';

interface Props {
  bond?: AssetRecord;
}

export function RiskComponent({ bond }: Props) {
  return (
    <SectionCard title="What are the risks involved?">
      <RiskTable data={riskRows(bond)} />
    </SectionCard>
  );
}
