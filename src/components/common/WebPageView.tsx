import { type ReactNode, useState } from 'react';
import { WebPage, type WebPageProps } from '@/platform/views/WebPage';
import { FailedView } from './StateViews';

interface Props extends Omit<WebPageProps, 'onLoadError' | 'onRestart'> {
  /** For a URL that can be opened only once. The same one is loaded again by default. */
  onRetry?(): void;
  /** Shown above the page. */
  children?: ReactNode;
}

const UNREACHABLE = {};
const ENDED = {
  title: 'This page was closed',
  message: 'Your phone needed its memory for another app.',
};

/** A web page, or a retry button if it can't be reached. */
export function WebPageView({ onRetry, children, ...page }: Props) {
  const [failure, setFailure] = useState<typeof UNREACHABLE>();
  if (failure) {
    return <FailedView {...failure} onRetry={onRetry ?? (() => setFailure(undefined))} />;
  }
  return (
    <>
      {children}
      <WebPage
        {...page}
        onLoadError={() => setFailure(UNREACHABLE)}
        onRestart={onRetry && (() => setFailure(ENDED))}
      />
    </>
  );
}
