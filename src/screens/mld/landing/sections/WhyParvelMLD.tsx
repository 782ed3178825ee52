import { Band, LIGHT_BLUE } from '../Band';
import { Illustration } from '../Illustration';

export function WhyParvelMLD() {
  return (
    <>
      <Band title="Why Invest in Parvel Money's MLDs?">
        <Illustration
          path="app/images/mld/why-parvel-mld.png"
          height={300}
          alt="Principal protected in full at maturity. Rated A+, listed and secured. From ₹1,00,000, fully online. Anytime liquidity, for a 2% fee."
        />
      </Band>
      <Band title="MLDs give superior risk adjusted returns" background={LIGHT_BLUE}>
        <Illustration
          path="images/webp/altGraph.webp"
          height={300}
          alt="In back-tests, both MLDs earned more per unit of risk than the Nifty 50. Back-tests are no indication of future returns."
        />
      </Band>
    </>
  );
}
