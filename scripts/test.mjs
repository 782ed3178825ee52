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
  const outcome = await run('npx', ['jest', '--json', `--outputFile=${file}`, '--silent']);
  const read = (json) => ({ passed: json.numPassedTests, failed: json.numFailedTests });
  return report('Unit tests', outcome, countsIn(file, read, outcome));
}

async function browserTests() {
  const file = join(results, 'browser.json');
  const outcome = await run('npx', ['playwright', 'test', '--reporter=list,json'], {
    PLAYWRIGHT_JSON_OUTPUT_NAME: file,
  });
  const read = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });
  return report('Browser tests', outcome, countsIn(file, read, outcome));
}

async function buildAndTestInBrowser() {
  const build = report('Browser build', await run('node', ['scripts/build.mjs']));
  return build.failed > 0 ? [build] : [build, await browserTests()];
}

const steps = await Promise.all([
  run('npx', ['tsc', '--noEmit']).then((outcome) => report('Types', outcome)),
  run('npx', ['biome', 'check', '--error-on-warnings']).then((outcome) => report('Lint', outcome)),
  run('node', ['scripts/compiler.mjs']).then((outcome) => report('React Compiler', outcome)),
  unitTests(),
  buildAndTestInBrowser(),
]);
finish(steps.flat());
