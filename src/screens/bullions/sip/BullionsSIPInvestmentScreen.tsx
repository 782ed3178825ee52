import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { metalOf } from '@/components/bullions/metals';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { TabSizes, Tabs } from '@/components/common/tabs/Tabs';
import type { RouteOf } from '@/services/routeParams';
import { setActivePlanId } from '@/store/bullions/bullions';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { capitalize } from '@/utils/text';
import { BullionScreen } from '../parts/BullionScreen';
import { PaymentStatusPopup } from '../parts/PaymentStatusPopup';
import { Titles } from '../parts/Titles';
import { useResult } from '../parts/useResult';
import { ActiveSIPCard } from './active/ActiveSIPCard';
import { SipSummary } from './active/SipSummary';
import { SetupSheets } from './setup/SetupSheets';
import { SIPInput } from './setup/SIPInput';
import { useSetupFlow } from './setup/useSetupFlow';
import { sipModeOf } from './sipMode';
import { refreshSips, useSips } from './useSips';

/** Sets up a SIP in gold or silver, or shows the one that a plan already has. */
export function BullionsSIPInvestmentScreen() {
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const { background, sipImage } = metalOf(productCode);
  const metal = capitalize(productName);
  return (
    <BullionScreen
      background={background}
      heading={
        metal !== '' && (
          <Titles
            headerTitle={`${metal} SIP`}
            title="Invest on autopilot"
            footerTitle={`Auto-invest in ${metal} every day, every week, or every month`}
            imageUrl={sipImage}
            imageWidth={90}
            imageHeight={120}
            imageMarginRight={-Space.S7}
          />
        )
      }
    >
      <Plans />
    </BullionScreen>
  );
}

function Plans() {
  const dispatch = useAppDispatch();
  const { mode } = useRoute<RouteOf<'BullionsSIPInvestmentScreen'>>().params ?? {};
  const { productId, productCode, productName } = useAppSelector(selectActiveProduct);
  const { plans, plan, subscription, isLoading, hasFailed, reload, retry } = useSips(mode);
  const { showResult, closeResult } = useResult(refreshSips);
  const { step, flow } = useSetupFlow({ subscription, showResult, reload });

  return (
    <>
      {isLoading && <LoadingView />}
      {hasFailed && !isLoading && <FailedView onRetry={retry} />}
      {!isLoading && !hasFailed && (
        <>
          <Tabs
            type="UnderlineTab"
            size={TabSizes.LG}
            tabs={plans.map(({ plan_name, plan_id }) => ({
              title: capitalize(plan_name),
              value: plan_id,
            }))}
            activeTab={plan?.plan_id}
            onTabPress={(planId) => dispatch(setActivePlanId({ productId, planId }))}
          />
          {subscription ? (
            <View style={styles.active}>
              <ActiveSIPCard {...{ subscription, productName }} onResult={showResult} />
              <SipSummary {...{ subscription, productCode }} />
            </View>
          ) : (
            <SIPInput
              key={productId} // nothing that was typed for one metal may remain for the other
              plan={plan}
              mode={sipModeOf(plan?.interval_type) ?? 'daily'}
              onNext={flow.review}
            />
          )}
        </>
      )}
      <SetupSheets step={step} flow={flow} />
      <PaymentStatusPopup ctaCallback={closeResult} />
    </>
  );
}

const styles = StyleSheet.create({ active: { gap: Space.S7, padding: Space.S7 } });
