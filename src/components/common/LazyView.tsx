import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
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

function useLazyCode<ViewProps>(code: LazyCode<ViewProps>) {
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

  return { View, hasFailed, retry: () => setHasFailed(false) };
}

/** Unlike `React.lazy`, it can retry a failed load, which is common on mobile connections. */
export function LazyView<ViewProps extends object>({ code, props, onBack }: Props<ViewProps>) {
  const { View, hasFailed, retry } = useLazyCode(code);
  if (View) return <View {...props} />;
  if (hasFailed) return <FailedView onRetry={retry} onBack={onBack} />;
  return <LoadingView />;
}

interface OverlayProps<ViewProps> extends Omit<Props<ViewProps>, 'onBack'> {
  /** Called if the code can't be loaded. The next mount tries again. */
  onFailure?(): void;
}

/** For sheets and pop-ups, which have no place in the layout for a spinner or an error. */
export function LazyOverlay<ViewProps extends object>({
  code,
  props,
  onFailure,
}: OverlayProps<ViewProps>) {
  const { View, hasFailed } = useLazyCode(code);
  const reportFailure = useEffectEvent(() => onFailure?.());
  useEffect(() => {
    if (hasFailed) reportFailure();
  }, [hasFailed]);
  return View ? <View {...props} /> : null;
}
