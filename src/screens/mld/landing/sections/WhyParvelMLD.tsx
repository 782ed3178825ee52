import { Diagram } from '@/components/bonds/Diagram';
import { TINT } from '@/components/bonds/SectionCard';
import { Band } from '../Band';

export function WhyParvelMLD() {
  return (
    <>
      <Band title="Why Invest in Parvel Money's MLDs?">
        <Diagram
          path="app/images/mld/why-parvel-mld.png"
          height={300}
          alt="Principal protected in full at maturity. Rated A+, listed and secured. From ₹1,00,000, fully online. Anytime liquidity, for a 2% fee."
        />
      </Band>
      <Band title="MLDs give superior risk adjusted returns" background={TINT}>
        <Diagram
          path="images/webp/altGraph.webp"
          height={300}
          alt="In back-tests, both MLDs earned more per unit of risk than the Nifty 50. Back-tests are no indication of future returns."
        />
      </Band>
    </>
  );
}
