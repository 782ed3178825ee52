import { type ReactNode, useState } from 'react';
import { WebPage, type WebPageProps } from '@/platform/views/WebPage';
import { FailedView } from './StateViews';

interface Props extends Omit<WebPageProps, 'onLoadError' | 'onRestart'> {
  /** For a URL that can be opened only once. The same one is loaded again by default. */
  onRetry?(): void;
  /** Shown above the page. */
  children?: ReactNode;
}

/** A web page, or a retry button if it can't be reached. */
export function WebPageView({ onRetry, children, ...page }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const fail = () => setHasFailed(true);
  if (hasFailed) return <FailedView onRetry={onRetry ?? (() => setHasFailed(false))} />;
  return (
    <>
      {children}
      <WebPage {...page} onLoadError={fail} onRestart={onRetry && fail} />
    </>
  );
}
