import { useEffect, useLayoutEffect, useRef, useState } from 'react';

export interface RequestOptions {
  /** While false nothing is sent, and a request that is under way is dropped. */
  enabled?: boolean;
  /** Waits until the arguments have stopped changing for this long. */
  debounceMs?: number;
}

export interface RequestState<Data> {
  /** Always belongs to the current arguments. A reload leaves it in place, even if it fails. */
  data?: Data;
  error?: Error;
  isLoading: boolean;
  /** Resolves when the request has ended: with its data, or with nothing if it failed or is outdated. */
  reload(): Promise<Data | undefined>;
}

type Progress<Data> = Omit<RequestState<Data>, 'reload'>;

/** Loads for one set of arguments, until it is stopped. Of overlapping loads the last one counts. */
function startLoading<Data>(
  send: () => Promise<Data>,
  debounceMs: number,
  onProgress: (progress: Progress<Data>) => void,
) {
  let latest = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function load(): Promise<Data | undefined> {
    clearTimeout(timer);
    const id = ++latest;
    try {
      const data = await send();
      if (id !== latest) return undefined;
      onProgress({ data, error: undefined, isLoading: false });
      return data;
    } catch (error) {
      if (id === latest) onProgress({ error: toError(error), isLoading: false });
      return undefined;
    }
  }

  if (debounceMs > 0) timer = setTimeout(load, debounceMs);
  else void load();

  return {
    reload() {
      onProgress({ isLoading: true });
      return load();
    },
    stop() {
      clearTimeout(timer);
      latest++;
    },
  };
}

const toError = (error: unknown): Error =>
  error instanceof Error ? error : Object.assign(new Error(), error);

/**
 * Calls `fetch(...args)` on mount and whenever the arguments change; they are compared as JSON.
 * Only the newest response is used. `reload` keeps working when it is handed to another screen.
 */
export function useRequest<Data>(fetch: () => Promise<Data>): RequestState<Data>;
export function useRequest<Data, Args extends unknown[]>(
  fetch: (...args: Args) => Promise<Data>,
  args: NoInfer<Args>,
  options?: RequestOptions,
): RequestState<Data>;
export function useRequest<Data>(
  fetch: (...args: unknown[]) => Promise<Data>,
  args: unknown[] = [],
  { enabled = true, debounceMs = 0 }: RequestOptions = {},
): RequestState<Data> {
  const key = JSON.stringify(args);
  const [state, setState] = useState<Progress<Data> & { key: string; enabled: boolean }>({
    key,
    enabled,
    isLoading: enabled,
  });
  let current = state;
  if (state.key !== key || state.enabled !== enabled) {
    current = {
      key,
      enabled,
      isLoading: enabled,
      data: state.key === key ? state.data : undefined,
    };
    setState(current);
  }

  // Not `useEffectEvent`: inside `memo`, React 19.2 keeps it at the first render's arguments.
  const send = useRef(() => fetch(...args));
  useLayoutEffect(() => {
    send.current = () => fetch(...args);
  });
  const loader = useRef<ReturnType<typeof startLoading<Data>>>(undefined);

  useEffect(() => {
    if (!enabled) return;
    const started = startLoading(
      () => send.current(),
      debounceMs,
      (progress) => setState((last) => (last.key === key ? { ...last, ...progress } : last)),
    );
    loader.current = started;
    return () => {
      started.stop();
      loader.current = undefined;
    };
  }, [key, enabled, debounceMs]);

  const { data, error, isLoading } = current;
  return { data, error, isLoading, reload: async () => loader.current?.reload() };
}
