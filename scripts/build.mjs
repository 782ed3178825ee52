import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { run } from './run.mjs';

const SOURCES =
  /^(src|public|plugins|index\.ts|(app|metro|babel)\.config\.\w+|tsconfig\.json|package-lock\.json|\.env.*)$/;
/** What the present build was made from. */
const STAMP = 'dist/.sources';

function filesBelow(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => filesBelow(join(path, name)));
}

function sources() {
  const hash = createHash('sha256');
  const files = readdirSync('.')
    .filter((name) => SOURCES.test(name))
    .flatMap(filesBelow);
  for (const file of files.filter((name) => !name.includes('.test.'))) {
    hash.update(file).update(readFileSync(file));
  }
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Leaves what several screens share to the second screen: see src/platform/sharedCode.web.ts. */
function postponeSharedCode() {
  const page = readFileSync('dist/index.html', 'utf8');
  const script = /<script src="([^"]*__common[^"]*)"[^>]*><\/script>/;
  const note = '<meta name="shared-code" content="$1" />';
  writeFileSync('dist/index.html', page.replace(script, note));
}

/** Builds the app for the browser into dist/, unless it stands there already. */
export async function build() {
  const wanted = sources();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === wanted) return;
  console.log('Building the app. This takes a minute the first time …');
  rmSync('dist', { recursive: true, force: true });
  const { ok, output } = await run('npx', ['expo', 'export', '-p', 'web'], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  });
  if (!ok) {
    console.error(output);
    process.exit(1);
  }
  postponeSharedCode();
  writeFileSync(STAMP, wanted);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) await build();
