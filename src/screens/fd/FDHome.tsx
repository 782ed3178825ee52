/*
 * Draws the fixed deposit sections in their tab design. The questions and the loading states are
 * read from the store, while the third-party data and the reload callback come from the parent and
 * are handed on unchanged.
 */
import type { RefObject } from 'react';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Footer } from '@/components/common/text/Footer';
import { selectFdFaq, selectLoadingState } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { FdSections, type FdSectionsProps } from './sections/FdSections';

interface Props extends Pick<FdSectionsProps, 'thirdPartyData' | 'reload'> {
  /** The parent scroll view. */
  scrollViewRef: RefObject<PageScrollHandle | null>;
}

/** The fixed deposits tab. The parent is responsible for fetching the lists. */
export function FDHome({ thirdPartyData, reload, scrollViewRef }: Props) {
  const faqData = useAppSelector(selectFdFaq);
  // One flag covers both lists: it is true while either of them is loading, and the footer then
  // gives way to a skeleton.
  const fdLoader = useAppSelector(
    (state) =>
      selectLoadingState(state, 'fdList') === 'loading' ||
      selectLoadingState(state, 'fdFaq') === 'loading',
  );
  return (
    <FdSections
      design="tab"
      fdLoader={fdLoader}
      thirdPartyData={thirdPartyData}
      faqData={faqData}
      reload={reload}
      footer={
        fdLoader ? (
          <SkeletonLoader width="100%" height={200} />
        ) : (
          <Footer mode="fd" scrollViewRef={scrollViewRef} />
        )
      }
    />
  );
}
