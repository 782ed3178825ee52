// npm test: static checks and unit tests, in parallel with the browser build and its tests.
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { finish, report, run } from './run.mjs';

const results = mkdtempSync(join(tmpdir(), 'parvel-tests-'));

/** Reads a test runner's JSON report. A runner that crashed counts as one failure. */
function countsIn(file, read, { ok }) {
  try {
    const counts = read(JSON.parse(readFileSync(file, 'utf8')));
    return ok || counts.failed > 0 ? counts : { ...counts, failed: 1 };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

async function unitTests() {
  const file = join(results, 'unit.json');
  const args = ['--json', `--outputFile=${file}`, '--silent'];
  const outcome = await run('node_modules/jest/bin/jest.js', args);
  const read = (json) => ({ passed: json.numPassedTests, failed: json.numFailedTests });
  return report('Unit tests', outcome, countsIn(file, read, outcome));
}

async function browserTests() {
  const file = join(results, 'browser.json');
  const args = ['test', '--reporter=list,json'];
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: file };
  const outcome = await run('node_modules/@playwright/test/cli.js', args, env);
  const read = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });
  return report('Browser tests', outcome, countsIn(file, read, outcome));
}

async function buildAndTestInBrowser() {
  const build = report('Browser build', await run('scripts/build.mjs'));
  return build.failed > 0 ? [build] : [build, await browserTests()];
}

const check = async (name, script, ...args) => report(name, await run(script, args));

const steps = await Promise.all([
  check('Types', 'node_modules/typescript/bin/tsc', '--noEmit'),
  check('Lint', 'node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings'),
  check('React Compiler', 'scripts/compiler.mjs'),
  unitTests(),
  buildAndTestInBrowser(),
]);
finish(steps.flat());
