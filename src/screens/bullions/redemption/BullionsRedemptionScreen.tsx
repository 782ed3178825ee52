import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/services/routeParams';
import { useAppSelector } from '@/store/store';
import { BullionScreen } from '../parts/BullionScreen';
import { DeliveryForm } from './DeliveryForm';
import { SaleForm } from './SaleForm';

/** Sells the active metal, or has it delivered. */
export function BullionsRedemptionScreen() {
  const { params } = useRoute<RouteOf<'BullionsRedemptionScreen'>>();
  const productCode = useAppSelector(({ bullions }) => bullions.activeProductCode);
  const Form = params?.mode === 'redeem' ? DeliveryForm : SaleForm;
  return (
    <BullionScreen isHeaderFixed>
      {/* Nothing that was typed for one metal may remain for the other. */}
      <Form key={productCode} />
    </BullionScreen>
  );
}
