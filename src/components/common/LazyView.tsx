import { type ComponentType, useEffect, useState } from 'react';
import { logError } from '@/utils/logError';
import { FailedView, LoadingView } from './StateViews';

/** The code of a view, which is fetched when the view is first shown. */
export interface LazyCode<Props> {
  fetch(): Promise<ComponentType<Props>>;
  /** There once it has been fetched. */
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
  /** Offered beside the retry when the code can't be fetched. */
  onBack?(): void;
}

/** Unlike React's own `lazy` it can try again: a phone loses its connection now and then. */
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
