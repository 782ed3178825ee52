import { EmptyPortfolioCard } from '@/components/bullions/holdings/EmptyPortfolioCard';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card, Divider } from '@/components/common/Card';
import { useAppSelector } from '@/store/store';
import { formatAmount } from '@/theme/formatAmount';
import { formatGrams } from '@/utils/figures';
import { CurrentValue } from '../parts/CurrentValue';
import { HoldingRow } from '../parts/HoldingRow';
import { ReturnText } from '../parts/ReturnText';
import { Section } from '../parts/Section';
import type { SetPortfolioType } from '../portfolioType';

/** What the user holds of gold and silver. */
export function BullionInvestments({ setPortfolioType }: { setPortfolioType: SetPortfolioType }) {
  const { ALL: total, ...metals } = useAppSelector(({ bullions }) => bullions.portfolio);
  const products = useAppSelector(({ bullions }) => bullions.products);
  const open = () => setPortfolioType('bullion');
  if (!total?.invested_amount) {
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
          value={formatAmount(total.current_amount).value}
          openLabel="Open gold & silver"
          onOpen={open}
        >
          <ReturnText value={total.return_percentage} />
        </CurrentValue>
        <Divider />
        {Object.entries(metals)
          .filter(([, holding]) => holding?.invested_amount)
          .map(([code, holding]) => {
            const product = products.find((candidate) => candidate.code === code);
            return (
              <HoldingRow
                key={code}
                image={product?.image}
                name={product?.name}
                value={formatAmount(holding?.current_amount).value}
                note={`(${formatGrams(holding?.total_quantity)})`}
              >
                <ReturnText value={holding?.return_percentage} />
              </HoldingRow>
            );
          })}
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
