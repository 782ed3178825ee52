import { createMiddleware } from 'hono/factory';
import type { SandboxEnv } from './router';

/** How real hosts may answer, unlike this one. */
export const HABITS = [
  /** What a user has nothing of is missing. */
  'none is 404',
  /** It is refused, and the message says why. */
  'none is refused',
  /** Orders and other dated lists come in the order in which they were made. */
  'oldest first',
  /** The status says that all is well, and only the body that it isn't. */
  'errors are 200',
] as const;
export type Habit = (typeof HABITS)[number];

/** What users may have nothing of, with the field that is absent or false then. Without a field, nothing is in it. */
const OWN: readonly (readonly [path: RegExp, field?: string])[] = [
  [/^GET .*\/users\/thirdpartyData$/, 'pan'],
  [/^GET .*\/users\/getPans$/],
  [/^POST .*\/users\/getUserDocsWithPan$/],
  [/^GET .*\/pg\/timeline$/],
  [/^GET .*\/zefbonds\/users\/portfolio$/],
  [/^GET .*\/equities\/portfolio\//],
  [/^GET .*\/fd\/users\//],
  [/^GET .*\/user\/kyc\/status$/, 'customerId'],
  [/^GET .*\/partners\/customers\/[^/]+\/status$/, 'is_registered'],
  [/^GET .*\/partners\/customers\/[^/]+\/portfolio$/],
  [/^GET .*\/(orders\/timeline|subscriptions\/subscriptions|subscriptions\/order-timeline)$/],
];

/** Also of sums that are all zero. */
const isNothing = (value: unknown): boolean =>
  typeof value === 'object' ? Object.values(value ?? {}).every(isNothing) : !value;

function saysNone(request: string, { success, ...content }: Body): boolean {
  const own = OWN.find(([path]) => path.test(request));
  if (!own || success !== true) return false;
  const [, field] = own;
  return isNothing(field ? (content.data as Body | undefined)?.[field] : content);
}

type Body = Record<string, unknown>;

const DATES = ['timeStamp', 'createdAt', 'created_at'];

const isDatedList = (value: unknown): value is object[] =>
  Array.isArray(value) && DATES.some((date) => date in Object(value[0]));

const reverseLists = (body: Body): Body =>
  Object.fromEntries(
    Object.entries(body).map(([key, value]) => [
      key,
      isDatedList(value) ? value.toReversed() : value,
    ]),
  );

const NONE = { success: false, message: 'No data found' };

/** `request` is such as "GET /path". */
function answer(habits: readonly Habit[], request: string, status: number, body: Body) {
  if (saysNone(request, body)) {
    if (habits.includes('none is 404')) return { status: 404, body: NONE };
    if (habits.includes('none is refused')) return { status: 200, body: NONE };
  }
  // Without its status, an ended session could not be told from a refusal.
  const isHidden = habits.includes('errors are 200') && status >= 400 && status !== 401;
  return {
    status: isHidden ? 200 : status,
    body: habits.includes('oldest first') ? reverseLists(body) : body,
  };
}

/** Answers with the habits that were set through `POST /sandbox/habits`. */
export const habits = createMiddleware<SandboxEnv>(async (context, next) => {
  await next();
  const { habits: active } = context.get('sandbox');
  const { res, req } = context;
  if (active.length === 0 || !res.headers.get('content-type')?.includes('json')) return;
  const body = await res.clone().json();
  const changed = answer(active, `${req.method} ${req.path}`, res.status, body);
  context.res = undefined; // or the headers of both would be joined
  context.res = Response.json(changed.body, { status: changed.status, headers: res.headers });
});
