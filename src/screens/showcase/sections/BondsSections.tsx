import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Highlights } from '@/components/bonds/sections/Highlights';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { ReasonsCard } from '@/components/bonds/sections/ReasonsCard';
import { ResourcesCard } from '@/components/bonds/sections/ResourcesCard';
import { RiskTable } from '@/components/bonds/sections/RiskTable';
import { SoldBar } from '@/components/bonds/sections/SoldBar';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BlinkingTextComponent } from '@/components/common/text/BlinkingTextComponent';
import { RISK_TABLE } from '@/constants/riskTable';
import { PriceQuestions } from '@/screens/bonds/details/sheets/PriceQuestions';
import { HELP_LINKS } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { TextStyles } from '@/theme/typography';
import { Case } from '../Case';

const METRICS = [
  { label: 'Coupon Payout', value: 'Monthly' },
  { label: 'Security Cover', value: '1.2x', info: 'Loans worth 1.2 times the bond secure it.' },
  { label: 'Minimum Investment Amount', value: '₹ 1,00,000' },
];

const HIGHLIGHTS = [{ text: 'Monthly income' }, { text: 'Anytime Liquidity' }, { text: 'Listed' }];
const REASON = 'Four out of five loans are secured by property';

export default function BondsSections() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Case name="SoldBar: a little, a part, all">
        <SoldBar percentage={2} />
        <SoldBar percentage="45" />
        <SoldBar percentage={100} />
      </Case>
      <Case name="BlinkingTextComponent, Highlights, MetricsGrid with a short last row">
        <SectionCard>
          <BlinkingTextComponent
            inputText="Selling fast: 92% sold"
            duration={1200}
            inputStyle={styles.tagLine}
          />
          <Highlights highlights={HIGHLIGHTS} />
          <MetricsGrid metrics={METRICS} elementsPerRow={2} />
        </SectionCard>
      </Case>
      <Case name="ReasonsCard, RiskTable">
        <SectionCard>
          <ReasonsCard title="What we like" whyInvest={REASON} />
          <RiskTable data={RISK_TABLE.lendingkart0} />
        </SectionCard>
      </Case>
      <Case name="ResourcesCard">
        <ResourcesCard resources={[{ label: 'What is a CML?', url: HELP_LINKS.whatIsCML }]} />
      </Case>
      <Case name="PriceQuestions">
        <RegularButton
          size="S"
          style="secondary"
          label="Open the price questions"
          onPress={() => setIsOpen(true)}
        />
        <PriceQuestions isOpen={isOpen} onClose={() => setIsOpen(false)} />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  tagLine: { ...TextStyles.Compact.Bold.XS, textAlign: 'center', color: legacyColors.primary },
});
