import { randomUUID } from 'node:crypto';
import { createRouter } from '../router';
import { type Sandbox, stateFor } from '../state';

type Value = Branch | Value[] | string | number | boolean | null;
/** Without a prototype, so that no key of a client's path reaches one. */
type Branch = { [key: string]: Value };

const branch = (members: Branch = {}): Branch => Object.assign(Object.create(null), members);
const isBranch = (node: Value | undefined): node is Branch =>
  typeof node === 'object' && node !== null && !Array.isArray(node);

/** The value as it is kept, with the server's time where the client asks for it. */
function kept(value: Value): Value {
  if (Array.isArray(value)) return value.map(kept);
  if (!isBranch(value)) return value;
  if (value['.sv'] === 'timestamp') return Date.now();
  return branch(Object.fromEntries(Object.entries(value).map(([key, each]) => [key, kept(each)])));
}

const databaseOf = stateFor((_sandbox: Sandbox) =>
  branch({ appConf: branch({ upToOfferBenefit: '0.5%', offerBenefit: '0.25%' }) }),
);

const keysOf = (path: string) => path.split('/').filter(Boolean);

function read(root: Branch, path: string): Value {
  let node: Value | undefined = root;
  for (const key of keysOf(path)) node = isBranch(node) ? node[key] : undefined;
  return node ?? null;
}

/** The branch at the path, grown where there is none yet. */
function reach(root: Branch, path: string): Branch {
  let at = root;
  for (const key of keysOf(path)) {
    const next = at[key];
    const grown = isBranch(next) ? next : branch();
    at[key] = grown;
    at = grown;
  }
  return at;
}

/** The realtime database. */
export const database = createRouter()
  .get('/database/:path{.+}', (context) =>
    context.json(read(databaseOf(context.get('sandbox')), context.req.param('path'))),
  )
  .patch('/database/:path{.+}', async (context) => {
    const merged = kept(await context.req.json<Branch>());
    Object.assign(reach(databaseOf(context.get('sandbox')), context.req.param('path')), merged);
    return context.json(merged);
  })
  .post('/database/:path{.+}', async (context) => {
    const name = `-${Date.now().toString(36)}${randomUUID().slice(0, 8)}`;
    const value = kept(await context.req.json<Value>());
    reach(databaseOf(context.get('sandbox')), context.req.param('path'))[name] = value;
    return context.json({ name });
  });
