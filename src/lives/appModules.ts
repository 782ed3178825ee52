import { dirname, join, relative } from 'node:path';

// Each start of the app needs new modules, but only its own ones. Jest would also load all the
// libraries anew, which takes most of a second.

interface Module {
  exports: unknown;
}
type Require = (name: string) => unknown;

interface Code {
  run(module: Module, exports: unknown, require: Require): void;
  /** What the names in the file's imports stand for: a file of the app, or another name for jest. */
  imports: Map<string, string>;
}

const SOURCES = dirname(dirname(require.resolve('@/app/Root')));
/** `jest.setup.js` replaces these. */
const REPLACED = ['@/platform/seal', '@/platform/webData', '@/hooks/useIsReadable'];

const codes = new Map<string, Code>();

function codeOf(file: string): Code {
  const known = codes.get(file);
  if (known) return known;
  const code: Code = { run: Reflect.get(globalThis, 'compileModule')(file), imports: new Map() };
  codes.set(file, code);
  return code;
}

function resolve(name: string, from: string): string {
  const path = name.startsWith('.') ? `@/${relative(SOURCES, join(dirname(from), name))}` : name;
  if (!path.startsWith('@/') || REPLACED.includes(path)) return path;
  const file = require.resolve(path);
  return /\.tsx?$/.test(file) ? file : path;
}

/** Returns a `require` for a new start of the app. */
export function createAppModules() {
  const modules = new Map<string, Module>();

  function load(file: string): unknown {
    const known = modules.get(file);
    if (known) return known.exports;
    const module: Module = { exports: {} };
    modules.set(file, module);
    const code = codeOf(file);
    code.run(module, module.exports, (name) => {
      let target = code.imports.get(name);
      if (target === undefined) {
        target = resolve(name, file);
        code.imports.set(name, target);
      }
      return target.startsWith('/') ? load(target) : require(target);
    });
    return module.exports;
  }
  return (name: string) => load(require.resolve(name)) as ReturnType<typeof require>;
}
