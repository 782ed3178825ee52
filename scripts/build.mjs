import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { regroupChunks } from './chunks.mjs';
import { run } from './run.mjs';

const SOURCES =
  /^(src|public|plugins|scripts|index\.ts|(app|metro|babel)\.config\.\w+|tsconfig\.json|package(-lock)?\.json)$/;
/** Hash of the sources and settings of the current build. */
const STAMP = 'dist/.sources';

function filesBelow(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => filesBelow(join(path, name)));
}

function hashSources() {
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

/** Builds the app for the browser into dist/, unless that is up to date. */
export async function build() {
  const hash = hashSources();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === hash) return;
  console.log('Building the app. This takes a minute the first time …');
  rmSync('dist', { recursive: true, force: true });
  const { ok, output } = await run('node_modules/expo/bin/cli', ['export', '-p', 'web'], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DOTENV: '1', // .env.production names real servers
  });
  if (!ok) {
    console.error(output);
    process.exit(1);
  }
  regroupChunks('dist');
  writeFileSync(STAMP, hash);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) await build();
