import { spawn } from 'node:child_process';

/**
 * Runs a script and buffers its output, so that parallel ones don't interleave. Those of packages are
 * named by their file, since Windows starts no `npx` without a shell.
 */
export function run(script, args = [], env = {}, folder = '.') {
  return new Promise((resolve) => {
    const options = { cwd: folder, env: { ...process.env, ...env } };
    const child = spawn(process.execPath, [script, ...args], options);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (text) => {
        output += text;
      });
    }
    child.on('error', (error) => resolve({ ok: false, output: error.message }));
    child.on('close', (code) => resolve({ ok: code === 0, output: output.trim() }));
  });
}

/** Prints a step's result, with its output if it failed, and returns its counts. */
export function report(name, { ok, output }, counts = { passed: ok ? 1 : 0, failed: ok ? 0 : 1 }) {
  console.log(`${ok ? '✓' : '✗'} ${name}: ${counts.passed} passed, ${counts.failed} failed`);
  if (!ok) console.log(`${output}\n`);
  return counts;
}

/** Prints the totals and sets the exit code. */
export function finish(steps) {
  const sum = (key) => steps.reduce((total, step) => total + step[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') > 0 ? 1 : 0;
}
