/*
 * Shows the same sections as the tab in their page design, but loads its own data: the deposits go
 * through the store, the questions through a request of this screen.
 */
import { useEffect } from 'react';
import { FdService } from '@/api/FdService';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import { fetchFdList, selectFdList, selectFdListLoading } from '@/store/fd';
import { store, useAppSelector } from '@/store/store';
import { FdSections } from '../sections/FdSections';
import { Disclaimer } from './Disclaimer';

/**
 * Defined once outside the component, so `useRequest` gets the same function on each render.
 */
const getFaq = async () => (await FdService.getFaq()).data.data?.questions;

/** The fixed deposits tab as a page of its own, for links and campaigns. */
export function FDLandingScreen() {
  const thirdPartyData = useAppSelector(({ userKYC }) => userKYC.tpdData);
  const isLoadingDeposits = useAppSelector(selectFdListLoading);
  const faq = useRequest(getFaq);
  const fdLoader = isLoadingDeposits || faq.isLoading;

  useEffect(() => {
    // Runs once on mount and skips the fetch if deposits are already stored. `reload` below has no
    // such check and fetches both again.
    if (selectFdList(store.getState()).length === 0) void store.dispatch(fetchFdList());
  }, []);

  return (
    <Screen>
      <FdSections
        design="page"
        fdLoader={fdLoader}
        thirdPartyData={thirdPartyData}
        faqData={faq.data}
        reload={() => {
          faq.reload();
          void store.dispatch(fetchFdList());
        }}
        footer={<Disclaimer fdLoader={fdLoader} />}
      />
    </Screen>
  );
}
