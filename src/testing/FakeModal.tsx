import { createElement, useEffectEvent, useLayoutEffect } from 'react';

interface Props {
  visible?: boolean;
  onShow?(): void;
  onDismiss?(): void;
}

/** Unlike the preset's mock, this fires `onShow` and `onDismiss`, which `QueuedModal` waits for. */
export default function Modal({ visible = true, ...props }: Props) {
  const report = useEffectEvent((event: 'onShow' | 'onDismiss') => props[event]?.());
  useLayoutEffect(() => {
    if (!visible) return;
    report('onShow');
    return () => report('onDismiss');
  }, [visible]);
  return visible ? createElement('Modal', { ...props, visible }) : null;
}
