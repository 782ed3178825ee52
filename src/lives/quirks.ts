import { HABITS, type Habit } from '../../sandbox/habits';
import type { Person } from '../../sandbox/people';
import { createHistory } from './history';
import type { Hosts } from './hosts';
import type { Product } from './product';
import type { Random } from './random';

/** How real hosts may behave, unlike the sandbox. */
export const QUIRKS = [
  /** Requests of a name are answered with what was true some seconds ago. */
  'late',
  /** It uses another word for a state. */
  'word',
  /** It refuses to take again what it has taken. */
  'refused repeat',
  /** An order is listed as failed while its checkout offers another try. */
  'failed try',
  /** Who closes the checkout has approved the payment in another app. */
  'approval before closing',
  /** It answers in another way than the sandbox does by itself. */
  'habit',
] as const;
export type QuirkKind = (typeof QUIRKS)[number];

export interface Quirk {
  kind: QuirkKind;
  /** Of the product's `late` or `words`, or the habit. */
  name?: string;
  /** How late it is. */
  ms: number;
}

function possibleQuirks({ quirks = {} }: Product): Omit<Quirk, 'ms'>[] {
  const { late = {}, words = {}, once, hasRetry, hasApproval } = quirks;
  return [
    ...Object.keys(late).map((name) => ({ kind: 'late' as const, name })),
    ...Object.keys(words).map((name) => ({ kind: 'word' as const, name })),
    ...(once ? [{ kind: 'refused repeat' as const }] : []),
    ...(hasRetry ? [{ kind: 'failed try' as const }] : []),
    ...(hasApproval ? [{ kind: 'approval before closing' as const }] : []),
    ...HABITS.map((name) => ({ kind: 'habit' as const, name })),
  ];
}

/** Half of all lives have simple hosts. */
export function chooseQuirks(product: Product, random: Random): Quirk[] {
  if (random.chance(0.5)) return [];
  const share = random.pick([0.15, 0.4]);
  return possibleQuirks(product)
    .filter(() => random.chance(share))
    .map((quirk) => ({ ...quirk, ms: quirk.kind === 'late' ? random.between(1, 10) * 1000 : 0 }));
}

interface PaidRecord {
  orderId?: string;
  gatewayOrderId?: string;
  paidAt?: number;
}

interface Options {
  hosts: Hosts;
  product: Product;
  person: Person;
}

/** Stands between the phone and the hosts. Without quirks, it only passes on. */
export function createQuirks({ hosts, product, person }: Options) {
  const { late = {}, words = {}, once, records } = product.quirks ?? {};
  const active: Quirk[] = [];
  let isApproving = true;
  const taken = new Set<string>();
  const failedTries = new Set<string>();
  const history = createHistory(() => records?.(person) ?? []);

  const has = (kind: QuirkKind) => active.some((quirk) => quirk.kind === kind);
  const keepsHistory = () => has('late') || has('failed try');

  /** A try that failed counts until the host hears of another. */
  function withFailedTry(record: PaidRecord): object {
    const hasFailed = failedTries.has(record.gatewayOrderId ?? record.orderId ?? '');
    return hasFailed && record.paidAt === undefined ? { ...record, ended: 'failed' } : record;
  }

  async function noteFailedTry(request: Request): Promise<void> {
    const { order_id, isDeclined } = await request.clone().json();
    if (isDeclined) failedTries.add(order_id);
  }

  /** Answers from a copy of the records, as a host does that keeps one for its lists. */
  async function answerLate(request: Request, name: string, ms: number): Promise<Response> {
    const copy = await hosts.findPerson(product.phone, name);
    const version = history.before(ms, late[name]?.hasNew ?? false, withFailedTry);
    for (const [index, container] of (records?.(copy) ?? []).entries()) {
      const old = version[index];
      if (Array.isArray(container)) container.splice(0, container.length, ...(old as object[]));
      else Object.assign(container, old);
    }
    request.headers.set('x-sandbox', name);
    return hosts.handle(request);
  }

  async function answer(request: Request, path: string): Promise<Response> {
    const [name] = Object.entries(late).find(([, { url }]) => url.test(path)) ?? [];
    if (!name || !keepsHistory()) return hosts.handle(request);
    const copied = request.clone();
    const response = await hosts.handle(request);
    if (!response.ok) return response;
    const quirk = active.find((each) => each.kind === 'late' && each.name === name);
    return hosts.run(() => answerLate(copied, name, quirk?.ms ?? 0));
  }

  async function replaceWords(response: Response, path: string): Promise<Response> {
    const said = active
      .map(({ kind, name = '' }) => (kind === 'word' ? words[name] : undefined))
      .filter((word) => word?.url.test(path));
    if (said.length === 0) return response;
    const text = said.reduce(
      (all, word) => (word ? all.replaceAll(word.from, word.to) : all),
      await response.text(),
    );
    const { status, headers } = response;
    return new Response(text, { status, headers: new Headers([...headers]) });
  }

  /** Refuses what has been taken before. */
  async function handleOnce(request: Request, path: string): Promise<Response> {
    const sent = await request.clone().text();
    const key = `${path} ${new URL(request.url).search} ${sent}`;
    const receipt = /"razorpay_order_id":"(\w+)"/.exec(sent)?.[1] ?? '';
    if (taken.has(key) || hosts.isNoticed(receipt)) {
      return Response.json({ success: false, message: 'This has been processed already.' });
    }
    const response = await answer(request, path);
    const { success } = await response
      .clone()
      .json()
      .catch(() => ({}));
    if (success) taken.add(key);
    return response;
  }

  return {
    has,
    /** Call it whenever something may have changed. */
    note: () => void (keepsHistory() && history.note()),
    add(quirk: Quirk) {
      active.push(quirk);
      if (quirk.kind === 'habit') hosts.addHabit(quirk.name as Habit);
      hosts.run(() => history.note());
    },
    /** From now on, who closes a checkout hasn't paid. */
    stopApprovals() {
      isApproving = false;
    },
    /** The user has approved the payment before closing the checkout. */
    async approve(path: string, payment: object): Promise<void> {
      if (!isApproving || !has('approval before closing')) return;
      const headers = { 'content-type': 'application/json' };
      const init = { method: 'POST', headers, body: JSON.stringify(payment) };
      await hosts.handle(new Request(`http://localhost/partner/${path}`, init), true);
    },

    async handle(request: Request): Promise<Response> {
      if (active.length === 0) return hosts.handle(request);
      const path = `${request.method} ${new URL(request.url).pathname}`;
      if (path.endsWith('/razorpay/payments')) await noteFailedTry(request);
      const isOnce = once?.test(path) && has('refused repeat');
      const response = isOnce ? await handleOnce(request, path) : await answer(request, path);
      return replaceWords(response, path);
    },
  };
}

export type Quirks = ReturnType<typeof createQuirks>;
