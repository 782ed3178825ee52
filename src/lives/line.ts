import { NO_TIMEOUT } from '@/http/noTimeout';
import type { Product } from './product';
import type { Quirks } from './quirks';

export const REQUEST_FAULTS = [
  'slow request',
  'slow answer',
  'lost request',
  'lost answer',
  'sent twice',
  'refused',
  '500',
] as const;
export type RequestFault = (typeof REQUEST_FAULTS)[number];

/** With these the pages load what they show. Any of them may be refused, at any time. */
export const LOADS: Record<string, RegExp> = {
  'KYC details': /thirdpartyData$/,
  'KYC documents': /getPans$|getUserDocsWithPan$/,
  'any state': /checkpoints.status$|GET.*(kyc|customers.\w+).status$/,
  'any list': /GET.*(timeline|transactions|subscriptions)$/,
  'any portfolio': /GET.*portfolio(\/\w+)?$/,
  'any offer': /zefbonds.bonds$|equities.isins\/\w*$|GET.*(products|prices|subscription-plans)$/,
};

interface Fault {
  /** A name in the product's `requests`, or in `LOADS`. */
  request: string;
  kind: RequestFault;
  ms: number;
}

interface Options {
  hosts: Quirks;
  product: Product;
  /** `isLastLost`: the app hasn't had the response to the last one. */
  onOrderSent(isLastLost: boolean): void;
}

/** In a request of the app: its time limit, which the phone's network library knows. */
export const TIME_LIMIT = 'x-time-limit';

/**
 * Whether phones send a request again by themselves if its connection breaks before the answer. Those that order
 * or pay have no time limit, and `SingleRequestsModule` keeps them from it.
 */
const isRepeatable = ({ method, headers }: Request) =>
  method === 'GET' || Number(headers.get(TIME_LIMIT) ?? Infinity) < NO_TIMEOUT.timeout;

/** The connection between the phone and the hosts. */
export function createLine({ hosts, product: { requests }, onOrderSent }: Options) {
  const { setTimeout } = globalThis;
  const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  let faults: Fault[] = [];
  let isLastLost = false;
  /** The names of the requests that have yet to arrive. */
  const late: string[] = [];

  const isNamed = ({ method, url }: Request, name: string) =>
    (requests[name]?.url ?? LOADS[name])?.test(`${method} ${new URL(url).pathname}`) ?? false;
  const isOrder = (request: Request) =>
    Object.keys(requests).some((name) => requests[name]?.isOrder && isNamed(request, name));

  function takeFault(request: Request): Fault | undefined {
    const fault = faults.find((each) => isNamed(request, each.request));
    faults = faults.filter((other) => other !== fault);
    return fault;
  }

  async function send(request: Request): Promise<Response> {
    if (isOrder(request)) {
      onOrderSent(isLastLost);
      isLastLost = true;
    }
    const fault = takeFault(request);
    if (!fault) return hosts.handle(request);
    const { kind, ms } = fault;
    if (kind === 'refused') return Response.json({ success: false, message: 'Not now' });
    if (kind === '500') return Response.json({}, { status: 500 });

    // A slow one arrives although the app has given up on it.
    if (kind === 'slow request' || kind === 'lost request') {
      late.push(fault.request);
      await wait(ms);
      late.splice(late.indexOf(fault.request), 1);
    }
    if (kind === 'lost request') throw new TypeError('Network request failed');
    if (kind === 'sent twice' && isRepeatable(request)) await hosts.handle(request.clone());
    const response = await hosts.handle(request);
    if (/answer/.test(kind)) await wait(ms);
    if (kind === 'lost answer') throw new TypeError('Network request failed');
    return response;
  }

  return {
    send,
    /** Call it when the app gets the response. */
    onResponse(request: Request) {
      if (isOrder(request)) isLastLost = false;
    },
    /** The next request of this name goes wrong. */
    addFault: (fault: Fault) => void faults.push(fault),
    /** Without a name: whether an answer may take long. */
    isFaulty: (request?: string) =>
      faults.some((fault) => (request ? fault.request === request : fault.ms > 0)),
    isLate: (request: string) => late.includes(request),
    repair: () => {
      faults = [];
    },
  };
}

export type Line = ReturnType<typeof createLine>;
