// Lists the components and hooks that React Compiler can't optimise, which the build skips silently, and those that
// combine `memo` with `useEffectEvent`, which would keep the values of their first render.
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { transformFileSync } from '@babel/core';

const files = readdirSync('src', { recursive: true })
  .filter((name) => /\.tsx?$/.test(name) && !/\.(test|d)\./.test(name))
  .map((name) => join('src', name))
  .filter((file) => file.endsWith('x') || /\buse[A-Z]/.test(readFileSync(file, 'utf8')));

/** The hooks that each function calls. Only the names of hooks are the same in every file. */
const hooksOf = new Map();
const memoized = [];

const isHook = (name) => /^use[A-Z]/.test(name);

/** A Babel plugin that records hook calls and `memo` components. */
function recordHooks({ types }) {
  const nameOf = (callee) => (types.isMemberExpression(callee) ? callee.property : callee).name;

  function visitCall(path, { filename }) {
    const { callee, arguments: args, loc } = path.node;
    const called = nameOf(callee);
    const file = relative('.', filename);
    if (called === 'memo') {
      const name = args[0].id?.name ?? args[0].name ?? path.parent.id?.name;
      memoized.push({ name, key: `${file} ${name}`, place: `${file}:${loc.start.line}` });
    } else if (isHook(called)) {
      const owner = path.getFunctionParent();
      const declaration = owner?.findParent((parent) => parent.isVariableDeclarator());
      const name = owner?.node.id?.name ?? declaration?.node.id.name;
      const key = isHook(name) ? name : `${file} ${name}`;
      hooksOf.set(key, [...(hooksOf.get(key) ?? []), called]);
    }
  }
  // Before the compiler rewrites the file.
  return {
    visitor: {
      Program: (path, state) => path.traverse({ CallExpression: (call) => visitCall(call, state) }),
    },
  };
}

function usesEffectEvent(key, seen = new Set()) {
  if (key === 'useEffectEvent') return true;
  if (seen.has(key)) return false;
  seen.add(key);
  return (hooksOf.get(key) ?? []).some((hook) => usesEffectEvent(hook, seen));
}

const FAILURES = ['CompileError', 'CompileSkip', 'PipelineError'];

function skippedIn(file) {
  const skipped = [];
  function logEvent(_, { kind, fnLoc, detail, reason, data }) {
    if (!FAILURES.includes(kind)) return;
    const location = detail?.primaryLocation?.() ?? fnLoc;
    skipped.push(`${file}:${location?.start?.line}: ${detail?.reason ?? reason ?? data}`);
  }
  transformFileSync(file, {
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [recordHooks, ['babel-plugin-react-compiler', { logger: { logEvent } }]],
  });
  return skipped;
}

const skipped = files.flatMap(skippedIn);
const stale = memoized
  .filter(({ key }) => usesEffectEvent(key))
  .map(({ name, place }) => `${place}: ${name} combines memo with useEffectEvent`);
const findings = [...skipped, ...stale];
for (const line of findings) console.error(line);
process.exitCode = findings.length > 0 ? 1 : 0;
