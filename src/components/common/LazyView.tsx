import { type ComponentType, useEffect, useState } from 'react';
import { logError } from '@/utils/logError';
import { FailedView, LoadingView } from './StateViews';

/** A lazily loaded component, fetched when it is first shown. */
export interface LazyCode<Props> {
  fetch(): Promise<ComponentType<Props>>;
  /** Set once the component has loaded. */
  view?: ComponentType<Props>;
}

export function lazyCode<Props>(fetch: LazyCode<Props>['fetch']): LazyCode<Props> {
  const code: LazyCode<Props> = {
    async fetch() {
      code.view = await fetch();
      return code.view;
    },
  };
  return code;
}

interface Props<ViewProps> {
  code: LazyCode<ViewProps>;
  props: ViewProps;
  /** Adds a back button to the error view. */
  onBack?(): void;
}

/** Unlike `React.lazy`, it can retry a failed load, which is common on mobile connections. */
export function LazyView<ViewProps extends object>({ code, props, onBack }: Props<ViewProps>) {
  const [View, setView] = useState(() => code.view);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (View || hasFailed) return;
    code.fetch().then(
      (view) => setView(() => view),
      (error) => {
        logError('Opening a screen (Error):', error);
        setHasFailed(true);
      },
    );
  }, [View, hasFailed, code]);

  if (View) return <View {...props} />;
  if (hasFailed) return <FailedView onRetry={() => setHasFailed(false)} onBack={onBack} />;
  return <LoadingView />;
}
