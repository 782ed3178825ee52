// npm run phones: bundles for Android and iOS, opens every route of the Android app, lives through the
// scenarios of scripts/phone/scenarios on both phones, and checks the native projects that prebuild
// generates. `npm run phones -- "part of a name"` lives through these scenarios only.
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkOnPhone } from './phone/check.mjs';
import { checkNativeProjects } from './phone/nativeProjects.mjs';
import { REAL_SERVERS } from './phone/realServers.mjs';
import { finish, report, run } from './run.mjs';

/** Pictures and fonts that the JavaScript imports; over-the-air updates carry them too. */
const MAX_ASSET_BYTES = 400_000;

/** A bundle has to be text to run in Node. */
const AS_TEXT = ['--no-bytecode', '--no-minify'];

const [, , scenario] = process.argv;

/** Resolves with the bundle's path and assets; without a path if that failed. */
async function exportBundle(name, platform, flags, settings = {}) {
  const folder = join(tempDir, name);
  const args = ['export', '-p', platform, '--output-dir', folder, ...flags];
  const env = { EXPO_NO_DOTENV: '1', ...settings };
  const exported = await run('node_modules/expo/bin/cli', args, env);
  const step = report(`Bundle for ${name}`, exported);
  if (!exported.ok) return { steps: [step] };
  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  const { bundle, assets } = fileMetadata[platform];
  return { steps: [step], folder, path: join(folder, bundle), assets };
}

function checkAssets(platform, { folder, assets }) {
  const paths = new Set(assets.map(({ path }) => path));
  const bytes = [...paths].reduce((sum, path) => sum + statSync(join(folder, path)).size, 0);
  return report(`Assets for ${platform} (${Math.round(bytes / 1000)} kB)`, {
    ok: bytes < MAX_ASSET_BYTES,
    output: `The limit is ${MAX_ASSET_BYTES / 1000} kB. \`npx expo export -p ${platform}\` lists the files.`,
  });
}

async function checkRoutes() {
  const { steps, path, ...files } = await exportBundle('Android', 'android', AS_TEXT);
  if (!path) return steps;
  const outcome = await checkOnPhone('walk.mjs', { bundle: path });
  const routes = report('Every route on a simulated Android phone', outcome);
  return [...steps, checkAssets('android', files), routes];
}

/** The one bundle that is compiled, as releases are. */
async function checkBytecode() {
  const { steps, path, ...files } = await exportBundle('iOS', 'ios', []);
  return path ? [...steps, checkAssets('ios', files)] : steps;
}

const SYSTEMS = { android: 'Android', ios: 'iOS' };

const FOLDER = new URL('phone/scenarios/', import.meta.url);
const files = [];
for (const file of readdirSync(FOLDER)) {
  const { default: scenarios } = await import(new URL(file, FOLDER));
  if (scenarios.some(({ name }) => name.includes(scenario ?? ''))) files.push(file);
}
if (files.length === 0) throw new Error(`No scenario has "${scenario}" in its name.`);

const tempDir = mkdtempSync(join(tmpdir(), 'parvel-phones-'));

/** Half of the processor's cores for each phone. */
const LANES = Math.max(1, Math.floor(availableParallelism() / 2));

async function checkScenarios(platform) {
  const system = SYSTEMS[platform];
  const { steps, path } = await exportBundle(
    `${system} and real servers`,
    platform,
    AS_TEXT,
    REAL_SERVERS,
  );
  if (!path) return steps;
  const left = [...files];
  async function liveThroughNext() {
    const file = left.pop();
    if (!file) return;
    const outcome = await checkOnPhone('live.mjs', {
      bundle: path,
      platform,
      file,
      name: scenario,
    });
    steps.push(report(`On a simulated phone with ${system}: ${file}`, outcome));
    await liveThroughNext();
  }
  await Promise.all(Array.from({ length: LANES }, liveThroughNext));
  return steps;
}

const steps = [];
if (!scenario) steps.push(...(await Promise.all([checkRoutes(), checkBytecode()])).flat());
steps.push(...(await Promise.all([checkScenarios('android'), checkScenarios('ios')])).flat());
// Expo generates none for iOS on Windows.
if (!scenario && process.platform !== 'win32') steps.push(...(await checkNativeProjects(tempDir)));
rmSync(tempDir, { recursive: true });
finish(steps);
