import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { RiskTable } from '@/components/bonds/sections/RiskTable';
import type { RiskRow } from '@/constants/riskTable';
import { isAccelerator } from '../../variant';

interface Props {
  assetDetails: AssetRecord;
}

const riskRows = (name: string, rating: string): readonly RiskRow[] => [
  {
    'Types of Risks': 'Market Risk',
    'What do they mean?':
      'The returns of an MLD depend on its underlying market benchmark, usually between a minimum (floor) and a maximum (cap). This includes the risk that the underlying returns more than the cap.',
    'How have we mitigated them?': `${name} is 100% principal protected at maturity: there is no loss at maturity, even after a big fall of the underlying.`,
  },
  {
    'Types of Risks': 'Credit Risk',
    'What do they mean?':
      'The issuer may fail to pay the principal and the coupons. This is the same risk as in a regular corporate bond.',
    'How have we mitigated them?': `The MLD is secured, listed and rated ${rating}, which mitigates the credit risk.`,
  },
  {
    'Types of Risks': 'Liquidity Risk',
    'What do they mean?':
      'MLDs may have no active secondary market, which makes them hard to sell before maturity. They are highly customised, and their returns are fully realised only at maturity.',
    'How have we mitigated them?':
      'Every MLD on our platform can be liquidated at any time, at a fee of 2% over its current value on the liquidation date.',
  },
];

const ACCELERATOR_RISKS = riskRows('The 1.5x Nifty MLD', "CRISIL 'A+' STABLE");
const BALANCED_RISKS = riskRows('The Balanced MLD', 'CARE PP MLD A+ Stable');

export function Risks({ assetDetails }: Props) {
  return (
    <SectionCard title="What are the risks involved?">
      <RiskTable data={isAccelerator(assetDetails) ? ACCELERATOR_RISKS : BALANCED_RISKS} />
    </SectionCard>
  );
}
