import { WebPageLayer } from '@/components/common/sheets/WebPageLayer';
import { useStatePerShowing } from '@/hooks/useShowing';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { originOf } from '@/platform/views/webUrl';
import { GradientLoader } from './GradientLoader';

export interface BlogPageProps {
  /** The page is open while this isn't empty. */
  url: string;
  onClose(): void;
}

/** A page of the blog on the full screen, under its own title. */
export function BlogPageLayer({ url, onClose }: BlogPageProps) {
  const isOpen = url !== '';
  const [heading, setHeading] = useStatePerShowing(isOpen, '');
  const [isLoading, setIsLoading] = useStatePerShowing(isOpen, true);

  return (
    <WebPageLayer
      isOpen={isOpen}
      onClose={onClose}
      title="Blog"
      heading={heading}
      uri={url}
      origins={[originOf(url)]}
      userAgent={USER_AGENTS.page}
      hidesScrollBars
      hidesLoading
      onNavigation={(page) => {
        setHeading(page.title);
        setIsLoading(page.isLoading);
      }}
    >
      {isOpen && isLoading && <GradientLoader />}
    </WebPageLayer>
  );
}
