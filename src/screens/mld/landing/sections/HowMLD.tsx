/*
 * Shows the calculation of the return as one tall picture, whose alt text tells the same steps in
 * words.
 */
import { Diagram } from '@/components/bonds/Diagram';
import { Band } from '../Band';

export function HowMLD() {
  return (
    <Band>
      <Diagram
        path="images/webp/mldReturnsMob.webp"
        height={650}
        alt="How your return is worked out: you invest, the Nifty 50 moves, its return is multiplied, the floor and the cap apply, and you are paid at maturity."
      />
    </Band>
  );
}
