/** Who wants to hear of one kind of event. */
export function createEmitter<Event>() {
  const all = new Set<(event: Event) => void>();
  return {
    subscribe(listener: (event: Event) => void): () => void {
      all.add(listener);
      return () => {
        all.delete(listener);
      };
    },
    emit(event: Event): void {
      for (const listener of [...all]) listener(event);
    },
    get hasListeners(): boolean {
      return all.size > 0;
    },
  };
}
