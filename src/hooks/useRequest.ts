import { useEffect, useEffectEvent, useState } from 'react';

interface Answer<Key, Data> {
  key: Key;
  round: number;
  data?: Data;
  error?: Error;
}

export interface RequestState<Data> {
  /** Stays while it is fetched again, and when that fails. */
  data?: Data;
  error?: Error;
  isLoading: boolean;
  reload(): void;
}

/**
 * Asks when the screen opens, and again whenever the key (say, an asset code) changes. Only the
 * newest answer counts, and none after the screen has closed.
 */
export function useRequest<Data, Key extends string | number>(
  ask: (key: Key) => Promise<Data>,
  key: Key,
): RequestState<Data> {
  const [round, setRound] = useState(0);
  const [answer, setAnswer] = useState<Answer<Key, Data>>();
  const send = useEffectEvent(() => ask(key));

  useEffect(() => {
    let isNewest = true;
    const settle = (outcome: Pick<Answer<Key, Data>, 'data' | 'error'>) => {
      if (!isNewest) return;
      setAnswer((last) => ({
        data: last?.key === key ? last.data : undefined,
        ...outcome,
        key,
        round,
      }));
    };
    send().then(
      (data) => settle({ data }),
      (error: Error) => settle({ error }),
    );
    return () => {
      isNewest = false;
    };
  }, [key, round]);

  const known = answer?.key === key ? answer : undefined;
  return {
    data: known?.data,
    error: known?.error,
    isLoading: known?.round !== round,
    reload: () => setRound((last) => last + 1),
  };
}
