import type { ReactNode, RefObject } from 'react';
import { Header } from '@/components/common/headers/Header';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { useSupportLinks } from '@/hooks/useSupportLinks';

export interface ProductTabProps {
  /** The home screen's scroll view. Absent when the page is opened as a route. */
  scrollViewRef?: RefObject<PageScrollHandle | null>;
}

interface Props extends ProductTabProps {
  title: string;
  children: ReactNode;
}

/** The frame of a page that is both a tab of the home screen and a route of its own. */
export function ProductTab({ scrollViewRef, title, children }: Props) {
  const { consultExpert } = useSupportLinks();
  const page = (
    <>
      <Header
        type="generic"
        title={title}
        showRightButton
        rightButtonIcon="phone"
        rightButtonLabel="Ask an expert"
        rightButtonCallback={consultExpert}
      />
      {children}
    </>
  );
  return scrollViewRef ? page : <Screen>{page}</Screen>;
}
