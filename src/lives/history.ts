type Container = object | object[];

interface Version {
  at: number;
  containers: Container[];
  /** What the records are copies of. */
  originals: Map<object, object>;
}

/** Keeps what a host's records were at each time. `read` returns lists of them, or single ones. */
export function createHistory(read: () => Container[]) {
  const versions: Version[] = [];

  return {
    note() {
      const originals = new Map<object, object>();
      const copy = (record: object) => {
        const copied = { ...record };
        originals.set(record, copied);
        return copied;
      };
      const containers = read().map((each) => (Array.isArray(each) ? each.map(copy) : copy(each)));
      versions.push({ at: Date.now(), containers, originals });
    },

    /** `hasNew`: new records are there at once, and only their changes follow. */
    before(ms: number, hasNew: boolean, change: (record: object) => object): Container[] {
      const until = Date.now() - ms;
      const index = Math.max(
        0,
        versions.findLastIndex(({ at }) => at <= until),
      );
      const version = versions[index];
      const known = new Map(version?.originals);
      const later = hasNew ? versions.slice(index + 1) : [];
      return (version?.containers ?? []).map((container, place) => {
        if (!Array.isArray(container)) return change({ ...container });
        const list = container.map((record) => change({ ...record }));
        for (const { containers, originals } of later) {
          for (const [original, record] of originals) {
            const isNew = !known.has(original);
            if (!isNew || !(containers[place] as object[]).includes(record)) continue;
            known.set(original, record);
            list.push(change({ ...record }));
          }
        }
        return list;
      });
    },
  };
}
