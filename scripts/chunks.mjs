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
const DEFINITION_END = /\},(\d+),(\[[\d,nul]*\]|\{"0":[^{]*\{[^{]*\}\})\);$/;

function parseModules(bundle) {
  const definitions = bundle.split(/\n(?=__d\(|__r\()/).filter((code) => code.startsWith('__d('));
  return definitions.map((code) => {
    const [, id, dependencies] = DEFINITION_END.exec(code.trimEnd());
    const { paths = {}, ...ids } = JSON.parse(dependencies);
    const imports = Object.values(ids).filter((other) => !paths[other]);
    return { id: Number(id), code, imports, lazyPaths: paths };
  });
}

/** "FDHome" for ".../FDHome-<hash>.js". */
const chunkName = (path) => basename(path).replace(/-\w{32}\.js$/, '');

export function regroupChunks(dist) {
  const read = (path) => readFileSync(join(dist, path), 'utf8');
  const paths = readdirSync(dist + FOLDER)
    .map((name) => FOLDER + name)
    .filter((path) => chunkName(path) !== '__expo-metro-runtime');
  const page = read('index.html');
  const entryPath = paths.find((path) => chunkName(path) === 'index' && page.includes(path));
  const commonPath = paths.find((path) => chunkName(path) === '__common');

  const entry = read(entryPath);
  const modules = paths
    .filter((path) => path !== entryPath)
    .flatMap((path) => parseModules(read(path)));
  const modulesById = new Map(modules.map((module) => [module.id, module]));
  const lazyTargets = new Map(
    [...parseModules(entry), ...modules]
      .flatMap(({ lazyPaths }) => Object.entries(lazyPaths))
      .map(([id, path]) => [Number(id), chunkName(path)]),
  );

  function withDependencies(id) {
    const ids = new Set([id]);
    for (const next of ids)
      for (const other of modulesById.get(next)?.imports ?? []) ids.add(other);
    return modules.filter((module) => ids.has(module.id));
  }
  const [homeId] = [...lazyTargets].find(([, name]) => name === HOME);
  const sharedIds = new Set(parseModules(read(commonPath)).map(({ id }) => id));
  const common = withDependencies(homeId).filter(({ id }) => sharedIds.has(id));

  // Files refer to each other by name, so all of them take one hash of the whole build.
  const hash = createHash('md5')
    .update([...paths, ...common.map(({ id }) => id)].join())
    .digest('hex');
  const pathOf = (name) => `${FOLDER}${name}-${hash}.js`;
  const lazyName = (id) => `${lazyTargets.get(Number(id)).replace('__common', 'shared')}-${id}`;
  const LAZY_PATH = new RegExp(`"(\\d+)":"${FOLDER}[^"]+"`, 'g');
  function write(name, code) {
    const linked = code.replace(LAZY_PATH, (_, id) => `"${id}":"${pathOf(lazyName(id))}"`);
    writeFileSync(dist + pathOf(name), linked);
  }
  const codeOf = (group) => group.map(({ code }) => code).join('\n');

  for (const path of paths) rmSync(dist + path);
  write('index', entry);
  write('__common', codeOf(common));
  for (const id of lazyTargets.keys()) {
    write(lazyName(id), codeOf(withDependencies(id).filter((module) => !common.includes(module))));
  }

  const commonScript = /<script src="[^"]*__common[^>]*><\/script>/;
  const newPage = page
    .replace(entryPath, pathOf('index'))
    .replace(commonScript, `<meta name="shared-code" content="${pathOf('__common')}" />`);
  writeFileSync(join(dist, 'index.html'), newPage);
}
