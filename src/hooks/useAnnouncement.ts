import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/**
 * Lets screen readers speak a message when it appears or changes. It also needs `role="alert"`, which
 * does that in browsers, but not on phones.
 */
export function useAnnouncement(message = ''): void {
  useEffect(() => {
    if (message !== '') announce(message);
  }, [message]);
}
