/*
 * Draws the home tab as one vertical stack of sections, and nothing for any other tab. It reads
 * three product lists and their loading flags from the store and joins the flags into one that
 * makes the sections wait together. Once that shared wait runs out, a section with a list of its
 * own goes on waiting for that list alone. The sections down to the US listing mount with the
 * first render, the others only after a paint. This component requests none of the lists itself;
 * it only reads them and hands them down.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThirdPartyData } from '@/api/userRecords';
import type { KivoModal } from '@/components/bonds/kivo/kivoModal';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { AppUpdateAvailableComponent } from '@/components/home/AppUpdateAvailableComponent';
import { FooterComponent } from '@/components/home/FooterComponent';
import type { TabName } from '@/constants/tabNames';
import { useIsLate } from '@/hooks/useIsLate';
import type { StoreVersion } from '@/platform/storeVersion';
import { selectBondsList, selectBondsListLoading } from '@/store/bonds';
import { selectFdList, selectFdListLoading } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { selectUnlistedEquities, selectUnlistedEquitiesLoading } from '@/store/unlistedEquities';
import { Products } from './products/Products';
import { BasketHomePageListing } from './sections/BasketHomePageListing';
import { BlogsComponent } from './sections/BlogsComponent';
import { BondsHomePageListingComponent } from './sections/BondsHomePageListingComponent';
import { ContentCardComponent } from './sections/ContentCardComponent';
import { ExpertCardComponent } from './sections/ExpertCardComponent';
import { FDHomeListingPage } from './sections/FDHomeListingPage';
import { MiscellaneousComponent } from './sections/MiscellaneousComponent';
import { ReferralCardHomeComponent } from './sections/ReferralCardHomeComponent';
import { USHomePageListing } from './sections/USHomePageListing';
import { UserStateCard } from './sections/UserStateCard';

interface Props {
  /** Renders nothing unless this is "home". */
  activeTab: TabName;
  /**
   * "stocks" hides both the gradient band and the bonds section; other values show them.
   */
  userType: string;
  thirdPartyData: ThirdPartyData | null;
  versionDetails?: StoreVersion;
  setActiveTab(segment: TabName): void;
  /** Like `setActiveTab`, but also logs the tab's event. */
  setBottomTab(segment: TabName): void;
  /**
   * Handed on to the bonds section only.
   */
  kivoModal: KivoModal;
  /**
   * Handed on to the footer only.
   */
  scrollViewRef: RefObject<PageScrollHandle | null>;
}

/** For so long, home waits for all of its lists, and shows them together. */
const MAX_LOADING_MS = 5000;

/** Renders the sections below the first screenful after the first paint, so that home shows sooner. */
function AfterPaint({ children }: { children: ReactNode }) {
  // Once true it stays true until unmount, so later renders never take the children away again.
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    // A frame's callbacks run before its paint, so the second one is the first after a paint.
    let frame = requestAnimationFrame(() => {
      // Reuses `frame`, so that the cleanup cancels whichever of the two callbacks is still
      // pending.
      frame = requestAnimationFrame(() => setIsPainted(true));
    });
    // Without this, leaving home within the first two frames would still set state on an unmounted
    // component.
    return () => cancelAnimationFrame(frame);
  }, []);
  // Until then this is `false`, which React renders as nothing.
  return isPainted && children;
}

export function HomeScreenComponent({
  activeTab,
  userType,
  thirdPartyData,
  versionDetails,
  setActiveTab,
  setBottomTab,
  kivoModal,
  scrollViewRef,
}: Props) {
  // The lists are passed down as they are: an empty list still mounts its section, which has to
  // deal with it.
  const fdList = useAppSelector(selectFdList);
  const bonds = useAppSelector(selectBondsList);
  const unlistedEquityList = useAppSelector(selectUnlistedEquities);
  const isFetchingDeposits = useAppSelector(selectFdListLoading);
  const isFetchingBonds = useAppSelector(selectBondsListLoading);
  const isFetchingShares = useAppSelector(selectUnlistedEquitiesLoading);
  // Reduced to a boolean, since only the presence of a state matters here: going from one state to
  // another gives the same result.
  const hasUserState = useAppSelector(({ userKYC }) => Boolean(userKYC.currentUserState.state));
  // One unfinished list is enough to keep this true.
  const isFetching = isFetchingDeposits || isFetchingBonds || isFetchingShares;
  // After that, a list keeps only its own section waiting.
  const isLate = useIsLate(isFetching, MAX_LOADING_MS);
  // Example: deposits and shares arrive after one second, but bonds are still loading after five.
  // `isFetching` is then true and `isLate` too, so this turns false and the other sections show,
  // while the bonds section still gets true from its own `|| isFetchingBonds`.
  const isHomePageLoading = isFetching && !isLate;
  // Must stay below the hooks, because React needs the same hooks to run on each render. Leaving
  // home unmounts the sections, so on return `AfterPaint` starts over and holds its children back
  // again.
  if (activeTab !== 'home') return null;

  return (
    <>
      {userType !== 'stocks' && (
        <LinearGradient colors={['white', '#EFEFEF', 'white']} style={styles.band} />
      )}
      <AppUpdateAvailableComponent versionDetails={versionDetails} />
      <ScreenHeaderComponent
        activeTab={activeTab}
        isHomePageLoading={isHomePageLoading}
        thirdPartyData={thirdPartyData}
      />
      <View style={styles.sections}>
        {hasUserState && (
          <UserStateCard setActiveTab={setActiveTab} isHomePageLoading={isHomePageLoading} />
        )}
        <Products setBottomTab={setBottomTab} isHomePageLoading={isHomePageLoading} />
        <USHomePageListing
          unlistedEquityList={unlistedEquityList}
          userType={userType}
          setBottomTab={setBottomTab}
          isHomePageLoading={isHomePageLoading || isFetchingShares}
        />
        <AfterPaint>
          <BasketHomePageListing
            setBottomTab={setBottomTab}
            isHomePageLoading={isHomePageLoading}
          />
          <ReferralCardHomeComponent isHomePageLoading={isHomePageLoading} />
          <ContentCardComponent isHomePageLoading={isHomePageLoading} />
          <FDHomeListingPage
            fdListing={fdList}
            setBottomTab={setBottomTab}
            isHomePageLoading={isHomePageLoading || isFetchingDeposits}
          />
          {userType !== 'stocks' && (
            <BondsHomePageListingComponent
              bonds={bonds}
              kivoModal={kivoModal}
              setBottomTab={setBottomTab}
              isHomePageLoading={isHomePageLoading || isFetchingBonds}
            />
          )}
          <ExpertCardComponent isHomePageLoading={isHomePageLoading} />
          <MiscellaneousComponent isHomePageLoading={isHomePageLoading} />
          <BlogsComponent isHomePageLoading={isHomePageLoading} />
          <FooterComponent
            isHomePageLoading={isHomePageLoading}
            userType={userType}
            activeTab={activeTab}
            scrollViewRef={scrollViewRef}
          />
        </AfterPaint>
      </View>
    </>
  );
}

/**
 * The band is absolute and rendered first, so it takes up no room in the layout and lies behind
 * the header and the sections.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  sections: { marginHorizontal: 16 },
});
