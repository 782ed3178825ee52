/** Who wants to hear of one kind of event. */
export function listeners<Event>() {
  const all = new Set<(event: Event) => void>();
  return {
    add(listener: (event: Event) => void): () => void {
      all.add(listener);
      return () => {
        all.delete(listener);
      };
    },
    tell(event: Event): void {
      for (const listener of [...all]) listener(event);
    },
    get some(): boolean {
      return all.size > 0;
    },
  };
}
