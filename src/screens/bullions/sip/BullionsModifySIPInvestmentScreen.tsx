import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/services/routeParams';
import { selectActiveProduct, selectSubscriptionPlans } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { BullionScreen } from '../parts/BullionScreen';
import { PaymentStatusPopup } from '../parts/PaymentStatusPopup';
import { Titles } from '../parts/Titles';
import { useResult } from '../parts/useResult';
import { SetupSheets } from './setup/SetupSheets';
import { SIPInput } from './setup/SIPInput';
import { useSetupFlow } from './setup/useSetupFlow';
import { sipModeOf } from './sipMode';
import { refreshSips } from './useSips';

/** The SIP form for a SIP that is being changed. */
export function BullionsModifySIPInvestmentScreen() {
  const { mode } = useRoute<RouteOf<'BullionsModifySIPInvestmentScreen'>>().params ?? {};
  const { productId } = useAppSelector(selectActiveProduct);
  const { plans } = useAppSelector(selectSubscriptionPlans(productId));
  const plan = plans.find(({ interval_type }) => sipModeOf(interval_type) === mode) ?? plans[0];
  const { showResult, closeResult } = useResult(refreshSips);
  const { step, flow } = useSetupFlow({ showResult, reload: refreshSips });

  const title = ['Modify your', mode, 'SIP'].filter(Boolean).join(' ');
  return (
    <BullionScreen heading={<Titles title={title} />}>
      <SIPInput
        edit
        plan={plan}
        mode={sipModeOf(plan?.interval_type) ?? 'daily'}
        onNext={flow.review}
      />
      <SetupSheets step={step} flow={flow} />
      <PaymentStatusPopup ctaCallback={closeResult} />
    </BullionScreen>
  );
}
