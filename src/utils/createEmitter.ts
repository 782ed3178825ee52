/**
 * Keeps a set of listeners and calls them synchronously; subscribing the same function twice
 * registers it once.
 */
export function createEmitter<Event>() {
  const listeners = new Set<(event: Event) => void>();
  return {
    subscribe(listener: (event: Event) => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    emit(event: Event): void {
      // The copy keeps listeners added during an emit out of that round.
      for (const listener of [...listeners]) listener(event);
    },
    get hasListeners(): boolean {
      return listeners.size > 0;
    },
  };
}
