// Expo puts every module that any two lazy screens share into one file, which would make the start
// pay for all products. This regroups the exported modules into:
//
//   index      the entry, unchanged
//   __common   what home shares with other screens; loaded by src/platform/sharedCode.web.ts
//   one file for each import(), with everything else that it needs
//
// A module may be in several of the last kind: Metro ignores a second definition.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const FOLDER = '/_expo/static/js/web/';
const HOME = 'AppHomeScreen';

/** A definition ends with the module's id and its dependencies: a list, or a map with lazy `paths`. */
const DEFINITION = /^(__d\(.*\}),(\d+),(\[[\d,nul]*\]|\{"0":[^{]*\{[^{]*\}\})\);$/s;
/**
 * A compiled `import()`, with the index of its dependency. `paths` can't tell which are lazy: it
 * omits those that Expo has moved to the common chunk.
 */
const LAZY_IMPORT = /\((\w+)\[(\d+)\],\1\.paths\b/g;

/** Whatever of Metro's output is looked for here may have another form after an update of Expo. */
function expectFound(found, what) {
  if (!found) throw new Error(`scripts/chunks.mjs finds no ${what} in Metro's output.`);
  return found;
}

/** Splits a bundle into its module definitions and whatever runs after them. */
function parseBundle(bundle) {
  const statements = bundle.trimEnd().split(/\n(?=__d\(|__r\()/);
  const isDefinition = (code) => code.startsWith('__d(');
  return {
    modules: statements.filter(isDefinition).map(parseModule),
    startCode: statements.filter((code) => !isDefinition(code)).join('\n'),
  };
}

function parseModule(definition) {
  const parts = DEFINITION.exec(definition);
  const [, factory, id, dependencyMap] = expectFound(
    parts,
    `id and dependencies at the end of a module ("…${definition.slice(-80)}")`,
  );
  const { paths = {}, ...byIndex } = JSON.parse(dependencyMap);
  const dependencies = Object.values(byIndex);
  const lazyIndexes = [...factory.matchAll(LAZY_IMPORT)].map((match) => Number(match[2]));
  return {
    id: Number(id),
    factory,
    dependencies,
    paths,
    imports: dependencies.filter((_, index) => !lazyIndexes.includes(index)),
    lazyImports: lazyIndexes.map((index) => dependencies[index]),
  };
}

/** "FDHome" for ".../FDHome-<hash>.js". */
const chunkName = (path) => basename(path).replace(/-\w{32}\.js$/, '');

export function regroupChunks(dist) {
  const read = (path) => readFileSync(join(dist, path), 'utf8');
  const paths = readdirSync(dist + FOLDER)
    .map((name) => FOLDER + name)
    .filter((path) => chunkName(path) !== '__expo-metro-runtime');
  const page = read('index.html');
  const findPath = (name) =>
    expectFound(
      paths.find((path) => chunkName(path) === name && page.includes(path)),
      `chunk "${name}"`,
    );
  const entryPath = findPath('index');
  const commonPath = findPath('__common');

  const entry = parseBundle(read(entryPath));
  const modulesIn = (path) => parseBundle(read(path)).modules;
  const modules = paths.filter((path) => path !== entryPath).flatMap(modulesIn);
  const modulesById = new Map(modules.map((module) => [module.id, module]));

  /** The chunk name of each module that is loaded by `import()`, unless the entry has it anyway. */
  const lazyNames = new Map();
  for (const module of [...entry.modules, ...modules]) {
    for (const id of module.lazyImports.filter((id) => modulesById.has(id))) {
      lazyNames.set(id, `${chunkName(module.paths[id] ?? 'shared')}-${id}`);
    }
  }

  function withDependencies(rootId) {
    const ids = new Set([rootId]);
    for (const id of ids) {
      for (const imported of modulesById.get(id)?.imports ?? []) ids.add(imported);
    }
    return [...modulesById.values()].filter(({ id }) => ids.has(id));
  }
  const [homeId] = [...lazyNames].find(([, name]) => name.startsWith(`${HOME}-`)) ?? [];
  expectFound(homeId !== undefined, `import() of ${HOME}, which must not be imported otherwise,`);
  const sharedIds = new Set(modulesIn(commonPath).map(({ id }) => id));
  const common = withDependencies(homeId).filter(({ id }) => sharedIds.has(id));

  // Chunks refer to each other by name, so all of them take one hash of the whole build.
  const hash = createHash('md5')
    .update([...paths, ...common.map(({ id }) => id)].join())
    .digest('hex');
  const pathOf = (name) => `${FOLDER}${name}-${hash}.js`;

  function define({ id, factory, dependencies, lazyImports }) {
    const lazyPaths = lazyImports
      .filter((lazyId) => lazyNames.has(lazyId))
      .map((lazyId) => [lazyId, pathOf(lazyNames.get(lazyId))]);
    const dependencyMap = lazyPaths.length
      ? { ...dependencies, paths: Object.fromEntries(lazyPaths) }
      : dependencies;
    return `${factory},${id},${JSON.stringify(dependencyMap)});`;
  }
  const write = (name, group, startCode = '') =>
    writeFileSync(dist + pathOf(name), [...group.map(define), startCode].join('\n'));

  for (const path of paths) rmSync(dist + path);
  write('index', entry.modules, entry.startCode);
  write('__common', common);
  for (const [id, name] of lazyNames) {
    write(
      name,
      withDependencies(id).filter((module) => !common.includes(module)),
    );
  }

  const commonScript = /<script src="[^"]*__common[^>]*><\/script>/;
  expectFound(commonScript.test(page), '<script> for the common chunk');
  const newPage = page
    .replace(entryPath, pathOf('index'))
    .replace(commonScript, `<meta name="shared-code" content="${pathOf('__common')}" />`);
  writeFileSync(join(dist, 'index.html'), newPage);
}
