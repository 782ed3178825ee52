import { EmptyPortfolioCard } from '@/components/bullions/holdings/EmptyPortfolioCard';
import { amountOrUpdating, UPDATING } from '@/components/bullions/holdings/updating';
import { useHolding, useHoldings } from '@/components/bullions/holdings/useHolding';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card, Divider } from '@/components/common/Card';
import { investedProducts } from '@/store/bullions/orderedWeight';
import { useAppSelector } from '@/store/store';
import { TextStyles } from '@/theme/typography';
import { CurrentValue } from '../parts/CurrentValue';
import { HoldingRow } from '../parts/HoldingRow';
import { ReturnText } from '../parts/ReturnText';
import { Section } from '../parts/Section';
import type { SetPortfolioType } from '../portfolioType';

interface Props {
  isHeld: boolean;
  setPortfolioType: SetPortfolioType;
}

/** What the user holds of gold and silver. */
export function BullionInvestments({ isHeld, setPortfolioType }: Props) {
  const holdings = useHoldings();
  const { currentValue, returnPercentage } = useHolding('ALL');
  const open = () => setPortfolioType('bullion');
  if (!isHeld) {
    return (
      <Section title="Gold & Silver">
        <Card>
          <EmptyPortfolioCard />
        </Card>
      </Section>
    );
  }

  return (
    <Section title="Gold & Silver">
      <Card>
        <CurrentValue
          label="Current value"
          {...amountOrUpdating(currentValue, TextStyles.Paragraph.Bold['2XL'])}
          openLabel="Open gold & silver"
          onOpen={open}
        >
          {currentValue && <ReturnText value={returnPercentage} />}
        </CurrentValue>
        <Divider />
        {investedProducts(holdings).map((code) => (
          <Metal key={code} code={code} />
        ))}
        <RegularButton
          size="M"
          style="secondary"
          label="View gold & silver portfolio"
          onPress={open}
        />
      </Card>
    </Section>
  );
}

function Metal({ code }: { code: string }) {
  const product = useAppSelector(({ bullions }) =>
    bullions.products.find((candidate) => candidate.code === code),
  );
  const { weight, currentValue, returnPercentage } = useHolding(code);
  return (
    <HoldingRow
      image={product?.image}
      name={product?.name}
      value={currentValue ?? weight}
      note={currentValue ? `(${weight})` : UPDATING}
    >
      {currentValue && <ReturnText value={returnPercentage} />}
    </HoldingRow>
  );
}
