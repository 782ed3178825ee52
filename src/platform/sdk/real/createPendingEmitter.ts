import { createEmitter } from '@/utils/createEmitter';

/** A slow phone's start. Somebody else may have signed in later on. */
const MAX_AGE_MS = 30_000;

/** An event that comes while nobody listens waits for the next listener. */
export function createPendingEmitter<Event>() {
  const emitter = createEmitter<Event>();
  let pending: { event: Event; time: number } | undefined;
  return {
    emit(event: Event): void {
      if (emitter.hasListeners) emitter.emit(event);
      else pending = { event, time: Date.now() };
    },
    subscribe(listener: (event: Event) => void): () => void {
      const unsubscribe = emitter.subscribe(listener);
      if (pending && Date.now() - pending.time < MAX_AGE_MS) listener(pending.event);
      pending = undefined;
      return unsubscribe;
    },
  };
}
