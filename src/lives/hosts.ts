import { AsyncLocalStorage } from 'node:async_hooks';
import { createSandbox } from '../../sandbox/app';
import type { Habit } from '../../sandbox/habits';
import type { Person } from '../../sandbox/people';
import type { Sandbox } from '../../sandbox/state';

/** True in the code of the hosts, which runs in the same process as the app. */
const isHost = new AsyncLocalStorage<boolean>();

const REPORT = /pg\/callback\//;
const CHECKOUT = /\/razorpay\/payments$/;

/** After this time, the gateway has told an order's host of its payment. */
const NOTICE_MS = 21_000;

/**
 * Every host that the app talks to. `onChange` is called after each request, and after what the hosts
 * do by themselves.
 */
export function createHosts(onChange: (isByItself: boolean) => void) {
  const sandbox = createSandbox();
  const cookies = new Map<string, string>();
  /** The gateway's orders that have been paid, before and after their hosts were told. */
  const paid = new Set<string>();
  const noticed = new Set<string>();
  /** The payments of which the app has a receipt, until it has reported them. */
  const receipts = new Set<string>();
  /** Of all sandboxes, whatever their names. */
  const habits: Habit[] = [];
  let state: Sandbox | undefined;
  sandbox.get('/state', (context) => {
    state = context.get('sandbox');
    state.habits = habits;
    return context.body(null);
  });

  const run = <Result>(work: () => Result): Result => isHost.run(true, work);

  function keepCookies(response: Response) {
    for (const cookie of response.headers.getSetCookie()) {
      const [name = '', value = ''] = (cookie.split(';')[0] ?? '').split('=');
      if (value) cookies.set(name, value);
      else cookies.delete(name);
    }
  }

  /** The gateway tells an order's host of the payment only after a while. */
  async function notePayment(response: Response) {
    const { data } = await response.clone().json();
    const id = data?.razorpay_order_id;
    if (!id) return;
    paid.add(id);
    const notice = () => {
      paid.delete(id);
      noticed.add(id);
    };
    run(() => setTimeout(notice, NOTICE_MS));
  }

  const running = new Set<Promise<Response>>();
  /** `isByItself`: it doesn't come from this phone. */
  function handle(request: Request, isByItself = false): Promise<Response> {
    const response = respond(request, isByItself);
    running.add(response);
    return response.finally(() => running.delete(response));
  }

  async function respond(request: Request, isByItself: boolean): Promise<Response> {
    const { hostname, pathname } = new URL(request.url);
    // No life depends on pictures and documents.
    if (pathname.startsWith('/asset-host') || !/^(localhost|127\.0\.0\.1)$/.test(hostname)) {
      return new Response('', { status: 404 });
    }
    request.headers.set('cookie', [...cookies].map((cookie) => cookie.join('=')).join('; '));
    const response = await run(() => sandbox.request(request));
    keepCookies(response);
    if (CHECKOUT.test(pathname)) await notePayment(response);
    run(() => onChange(isByItself));
    return response;
  }

  async function control(name: 'sign-in' | 'expire', body: object) {
    const headers = { 'content-type': 'application/json' };
    const init = { method: 'POST', headers, body: JSON.stringify(body) };
    return (await run(() => sandbox.request(`/sandbox/${name}`, init))).json();
  }

  return {
    handle,
    run,
    /** Runs a timer of theirs. */
    runTimer: (work: () => void) =>
      run(() => {
        work();
        onChange(true);
      }),
    /** Resolves when no request is being handled. */
    finish: () => Promise.allSettled(running),
    /** Whether a host is asking. */
    isRunning: () => isHost.getStore() === true,
    noteReceipt: (paymentId: string) => void receipts.add(paymentId),
    /** Call it for every request that the app sends, whether it arrives or not. */
    noteReport(request: Request) {
      if (!REPORT.test(request.url)) return;
      const forget = (body: { razorpay_payment_id?: string }) =>
        receipts.delete(body.razorpay_payment_id ?? '');
      void request.clone().json().then(forget);
    },
    unreported: (): string[] => [...receipts],
    hasPaid: (gatewayOrderId: string) => paid.has(gatewayOrderId),
    /** Whether the gateway has told an order's host of its payment. */
    isNoticed: (gatewayOrderId: string) => noticed.has(gatewayOrderId),
    signIn: (phone: string): Promise<object> => control('sign-in', { phone }),
    endSessions: () => control('expire', {}),
    addHabit: (habit: Habit) => void habits.push(habit),

    /** A sandbox of another name has copies of the same people. */
    async findPerson(phone: string, name = ''): Promise<Person> {
      await sandbox.request('/state', { headers: { 'x-sandbox': name } });
      const person = state?.people.find((each) => each.phone.endsWith(phone));
      if (!person) throw new Error(`Nobody has the number ${phone}.`);
      return person;
    },
  };
}

export type Hosts = ReturnType<typeof createHosts>;
