// npm run phones: bundles for Android and iOS, opens every route of the Android app, and checks the
// native projects that prebuild generates.
import { mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkOnPhone } from './phone/check.mjs';
import { checkNativeProjects } from './phone/nativeProjects.mjs';
import { finish, report, run } from './run.mjs';

/** Pictures and fonts that the JavaScript imports; over-the-air updates carry them too. */
const MAX_ASSET_BYTES = 400_000;

const tempDir = mkdtempSync(join(tmpdir(), 'parvel-phones-'));

/** Only the bundle for iOS is compiled to bytecode, since the other one has to run in Node. */
const BUNDLE_FLAGS = { android: ['--no-bytecode', '--no-minify'], ios: [] };

async function checkBundle(platform) {
  const folder = join(tempDir, `bundle-${platform}`);
  const flags = ['-p', platform, '--output-dir', folder, ...BUNDLE_FLAGS[platform]];
  const exported = await run('npx', ['expo', 'export', ...flags], { EXPO_NO_DOTENV: '1' });
  const steps = [report(`Bundle for ${platform}`, exported)];
  if (!exported.ok) return steps;

  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  const { bundle, assets } = fileMetadata[platform];
  steps.push(checkAssets(platform, folder, assets));
  if (platform === 'android') {
    const outcome = await checkOnPhone(join(folder, bundle));
    steps.push(report('Every route on a simulated Android phone', outcome));
  }
  return steps;
}

function checkAssets(platform, folder, assets) {
  const paths = new Set(assets.map(({ path }) => path));
  const bytes = [...paths].reduce((sum, path) => sum + statSync(join(folder, path)).size, 0);
  return report(`Assets for ${platform} (${Math.round(bytes / 1000)} kB)`, {
    ok: bytes < MAX_ASSET_BYTES,
    output: `The limit is ${MAX_ASSET_BYTES / 1000} kB. \`npx expo export -p ${platform}\` lists the files.`,
  });
}

const steps = (await Promise.all([checkBundle('android'), checkBundle('ios')])).flat();
steps.push(...(await checkNativeProjects(tempDir)));
rmSync(tempDir, { recursive: true });
finish(steps);
