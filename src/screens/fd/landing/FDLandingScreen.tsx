import { FdService } from '@/api/FdService';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import { fetchFdList, selectFdList } from '@/store/fd';
import { store, useAppSelector } from '@/store/store';
import { FdSections } from '../sections/FdSections';
import { Disclaimer } from './Disclaimer';

const loadDeposits = () => store.dispatch(fetchFdList()).unwrap();
const getFaq = async () => (await FdService.getFaq()).data.data?.questions;

/** The fixed deposits tab as a page of its own, for links and campaigns. */
export function FDLandingScreen() {
  const thirdPartyData = useAppSelector(({ userKYC }) => userKYC.tpdData);
  const hasDeposits = useAppSelector((state) => selectFdList(state).length > 0);
  const deposits = useRequest(loadDeposits, [], { enabled: !hasDeposits });
  const faq = useRequest(getFaq);
  const fdLoader = deposits.isLoading || faq.isLoading;
  return (
    <Screen>
      <FdSections
        design="page"
        fdLoader={fdLoader}
        thirdPartyData={thirdPartyData}
        faqData={faq.data}
        reloadDeposits={deposits.error && !fdLoader ? deposits.reload : undefined}
        footer={<Disclaimer fdLoader={fdLoader} />}
      />
    </Screen>
  );
}
