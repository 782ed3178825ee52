import type { AssetRecord } from '@/api/bondRecords';
import { RISK_TABLE, type RiskRow } from '@/constants/riskTable';

const creditRisk = (mitigation: string): RiskRow => ({
  'Types of Risks': 'Credit Risk',
  'What do they mean?':
    'Credit Risk refers to the risk that the issuer may not be able to honour the principal and coupon payments.',
  'How have we mitigated them?': mitigation,
});

const liquidityRisk = (instruments: string, cost: string): RiskRow => ({
  'Types of Risks': 'Liquidity Risk',
  'What do they mean?': `${instruments} may not have an active secondary market, making it challenging for investors to sell their holding before the maturity period.`,
  'How have we mitigated them?': `We offer 'Anytime liquidity' functionality anytime on our platform which ensures investors can liquidate their investments before maturity at ${cost}.`,
});

export function riskRows(bond: Partial<AssetRecord> = {}): readonly RiskRow[] {
  const { product = '', rating = '', securityCover } = bond;
  if (product === 'lendingkart0' || product === 'lendingkart1') {
    return RISK_TABLE.lendingkart0 ?? [];
  }
  // A pass-through certificate.
  if (product.includes('ptc')) {
    return [
      creditRisk(
        `This PTC is rated ${rating}. The PTC has Credit Enhancement (financial support in case of delay or default) in the form of over-collateralisation and excess interest spread of 18.0% and 35.4% of initial Principal Outstanding. Additionally, a Fixed Deposit of 2% of the initial principal will be kept as credit enhancement.`,
      ),
      liquidityRisk('PTCs', 'a discount of 2% on the value of the PTC'),
    ];
  }
  const cover = securityCover ? `${securityCover} ` : '';
  return [
    creditRisk(
      `This bond is rated ${rating}. The Bond is also secured by way of a charge on loan receivables for ${cover}the outstanding amount of the Bond.`,
    ),
    liquidityRisk('Bonds', 'a 2% liquidation cost'),
  ];
}
