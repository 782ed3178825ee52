import { use, useEffect, useRef, useSyncExternalStore } from 'react';
import { announce } from '@/platform/announce';
import { isScreenCovered, onCoversChange } from '@/platform/covers';
import { afterTyping } from '@/platform/typing';
import { ModalLevel } from '@/platform/views/QueuedModal';
import { useIsCovered } from './useIsCovered';

/**
 * Lets screen readers speak a message when it appears or changes. Under another screen or a modal it
 * waits until the user is back. It also needs `role="alert"`, which does that in browsers, but not on
 * phones.
 */
export function useAnnouncement(message = ''): void {
  const level = use(ModalLevel);
  const isUnderModal = useSyncExternalStore(onCoversChange, () => isScreenCovered(level));
  const isUnderScreen = useIsCovered();
  const spoken = useRef('');
  useEffect(() => {
    if (message === '') spoken.current = '';
    // A modal that opens together with the message is not in the rendered value yet.
    if (isUnderScreen || isUnderModal || isScreenCovered(level)) return;
    if (message === spoken.current) return;
    // Of what is half typed, a message would say that it is wrong.
    return afterTyping(() => {
      spoken.current = message;
      announce(message);
    });
  }, [message, isUnderScreen, isUnderModal, level]);
}
