/*
 * Serves a tree of JSON values over HTTP: GET reads at a path, PATCH merges members into a branch,
 * and POST adds a value under a generated name. The handlers get the tree of the request's sandbox
 * from `databaseOf`. Written values pass through `toStored` before the tree is touched, so a body
 * that isn't valid JSON creates no levels in it.
 */
import { randomUUID } from 'node:crypto';
import { createRouter } from '../router';
import { type Sandbox, stateFor } from '../state';

type Value = Branch | Value[] | string | number | boolean | null;
/** Has no prototype, so that a client's path can't cause prototype pollution. */
type Branch = { [key: string]: Value };

const branch = (members: Branch = {}): Branch => Object.assign(Object.create(null), members);
const isBranch = (node: Value | undefined): node is Branch =>
  typeof node === 'object' && node !== null && !Array.isArray(node);

/** Prepares a value for storage, replacing `{ '.sv': 'timestamp' }` with the server time. */
function toStored(value: Value): Value {
  if (Array.isArray(value)) return value.map(toStored);
  if (!isBranch(value)) return value;
  // The whole object gives way to the number, including any members next to `.sv`.
  if (value['.sv'] === 'timestamp') return Date.now();
  return branch(
    Object.fromEntries(Object.entries(value).map(([key, child]) => [key, toStored(child)])),
  );
}

const databaseOf = stateFor((_sandbox: Sandbox) =>
  branch({ appConf: branch({ upToOfferBenefit: '0.5%', offerBenefit: '0.25%' }) }),
);

const keysOf = (path: string) => path.split('/').filter(Boolean);

function read(root: Branch, path: string): Value {
  let node: Value | undefined = root;
  for (const key of keysOf(path)) node = isBranch(node) ? node[key] : undefined;
  // A missing key, or a path that leads through a scalar or an array, reads as null.
  return node ?? null;
}

/** Returns the branch at the path, creating missing levels. */
function ensureBranch(root: Branch, path: string): Branch {
  let node = root;
  for (const key of keysOf(path)) {
    const next = node[key];
    // A scalar or array in the way is replaced: writing below `appConf/offerBenefit` drops its
    // '0.25%'.
    const child = isBranch(next) ? next : branch();
    node[key] = child;
    node = child;
  }
  return node;
}

/** The realtime database. */
export const database = createRouter()
  .get('/database/:path{.+}', (context) =>
    context.json(read(databaseOf(context.get('sandbox')), context.req.param('path'))),
  )
  .patch('/database/:path{.+}', async (context) => {
    const merged = toStored(await context.req.json<Branch>());
    // The merge is shallow: a member that is sent replaces its whole former subtree.
    Object.assign(
      ensureBranch(databaseOf(context.get('sandbox')), context.req.param('path')),
      merged,
    );
    return context.json(merged);
  })
  .post('/database/:path{.+}', async (context) => {
    // The time comes first, so names from different milliseconds sort by age; the random part
    // separates those from the same one.
    const name = `-${Date.now().toString(36)}${randomUUID().slice(0, 8)}`;
    const value = toStored(await context.req.json<Value>());
    ensureBranch(databaseOf(context.get('sandbox')), context.req.param('path'))[name] = value;
    return context.json({ name });
  });
