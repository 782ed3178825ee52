import { createEmitter } from '@/utils/createEmitter';

/** A slow phone's start. Somebody else may have signed in later on. */
const MAX_AGE_MS = 30_000;

const isRecent = ({ time }: { time: number }) => Date.now() - time < MAX_AGE_MS;

/** Events that come while nobody listens wait for the next listener. */
export function createPendingEmitter<Event>() {
  const emitter = createEmitter<Event>();
  let pending: { event: Event; time: number }[] = [];
  return {
    emit(event: Event): void {
      if (emitter.hasListeners) emitter.emit(event);
      else pending = [...pending.filter(isRecent), { event, time: Date.now() }];
    },
    subscribe(listener: (event: Event) => void): () => void {
      const unsubscribe = emitter.subscribe(listener);
      const waiting = pending.filter(isRecent);
      pending = [];
      for (const { event } of waiting) listener(event);
      return unsubscribe;
    },
  };
}
