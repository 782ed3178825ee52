import { createElement, useEffectEvent, useLayoutEffect } from 'react';

interface Props {
  visible?: boolean;
  onShow?(): void;
  onDismiss?(): void;
}

/** Unlike the preset's mock it reports its transitions, for which the next modal waits on iOS. */
export default function Modal({ visible = true, ...props }: Props) {
  const report = useEffectEvent((event: 'onShow' | 'onDismiss') => props[event]?.());
  useLayoutEffect(() => {
    if (!visible) return;
    report('onShow');
    return () => report('onDismiss');
  }, [visible]);
  return visible ? createElement('Modal', { ...props, visible }) : null;
}
