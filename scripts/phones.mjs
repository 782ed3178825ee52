// npm run phones: the bundles of both phones, and native shells that start the app by its registered name.
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { finish, report, run } from './run.mjs';

const NAME = 'DazodaZizaz';
const SHELLS = {
  android: [
    'android/app/src/main/java/com/parvelmoney/app/MainActivity.kt',
    'getMainComponentName',
  ],
  ios: ['ios/ParvelMoney/AppDelegate.swift', 'withModuleName'],
};

const temporary = mkdtempSync(join(tmpdir(), 'parvel-phones-'));

async function bundle(platform) {
  const output = join(temporary, `bundle-${platform}`);
  const outcome = await run('npx', ['expo', 'export', '-p', platform, '--output-dir', output]);
  return report(`Bundle for ${platform}`, outcome);
}

/** Generated beside the project, since the native folders are not part of it. */
async function nativeShells() {
  const copy = join(temporary, 'project');
  const left = ['node_modules', 'dist', '.git', '.expo', 'android', 'ios'];
  cpSync('.', copy, { recursive: true, filter: (path) => !left.includes(basename(path)) });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
  const generated = await run('npx', ['expo', 'prebuild', '--no-install'], {}, copy);
  if (!generated.ok) return [report('Native shells', generated)];
  return Object.entries(SHELLS).map(([platform, [file, call]]) => {
    const lines = readFileSync(join(copy, file), 'utf8').split('\n');
    const started = lines.filter((line) => line.includes(call)).join('\n');
    return report(`Shell for ${platform}`, { ok: started.includes(`"${NAME}"`), output: started });
  });
}

const steps = await Promise.all([bundle('android'), bundle('ios')]);
steps.push(...(await nativeShells()));
rmSync(temporary, { recursive: true });
finish(steps);
