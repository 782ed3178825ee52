import type { RefObject } from 'react';
import { Platform, type ScrollView } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useDisclaimer } from '@/components/common/text/useDisclaimer';
import { useLater } from '@/components/common/useLater';
import { CompanyFooter } from '@/components/home/CompanyFooter';
import { logError } from '@/utils/logError';

/** In browsers the page has its new end only when the text has unfolded. */
const SCROLL_DELAY = Platform.OS === 'web' ? 320 : 150;

interface Props {
  fdLoader: boolean;
  /** Is scrolled to its end when the text opens. */
  scrollViewRef?: RefObject<Pick<ScrollView, 'scrollToEnd'> | null>;
}

/** The foot of the page with the disclaimer for deposits. */
export function Disclaimer({ fdLoader, scrollViewRef }: Props) {
  const text = useDisclaimer('fd');
  const later = useLater();
  if (fdLoader) return <SkeletonLoader width="100%" height={200} />;

  const scrollToText = () => {
    try {
      scrollViewRef?.current?.scrollToEnd({ animated: true });
    } catch (error) {
      logError('Error scrolling to disclaimer:', error);
    }
  };
  return <CompanyFooter disclaimer={text} onOpened={() => later(scrollToText, SCROLL_DELAY)} />;
}
