/*
 * Shows a tenure slider, the return estimator opened without a debenture, and the strips at the
 * bottom of a screen. The slider and the estimator are each controlled by a state value here,
 * while the two strips get no state from this section.
 */
import { useState } from 'react';
import { BottomStripComponent } from '@/components/common/BottomStripComponent';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Slider } from '@/components/common/inputs/Slider';
import { ConsultationStrip } from '@/screens/mld/ConsultationStrip';
import { EstimateMldReturnModal } from '@/screens/mld/estimator/EstimateMldReturnModal';
import { Case } from '../Case';

export default function MldEstimator() {
  // One value drives the slider, its text and the title of the case, so dragging updates all three
  // together. The start of 24 has to lie within the slider's limits of 6 and 60.
  const [months, setMonths] = useState(24);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Case name={`Slider: ${months} months`}>
        <Slider
          label="Tenure"
          minimum={6}
          maximum={60}
          value={months}
          valueText={`${months} months`}
          onChange={setMonths}
        />
      </Case>
      <Case name="Return estimator without a debenture" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Estimate"
          onPress={() => setIsOpen(true)}
        />
        <EstimateMldReturnModal showModal={isOpen} onClose={() => setIsOpen(false)} />
      </Case>
      <Case name="Bottom strip, with and without a button: once closed, hidden until a sign-out">
        <ConsultationStrip />
        <BottomStripComponent message="Orders placed after 3 pm settle a day later" />
      </Case>
    </>
  );
}
