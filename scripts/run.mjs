import { spawn } from 'node:child_process';

/** Runs a command with its output kept back, so that several at once stay readable. */
export function run(command, args, env = {}, folder = '.') {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: folder, env: { ...process.env, ...env } });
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

/** Prints one step's outcome, with its output where it failed, and gives its counts. */
export function report(name, { ok, output }, counts = { passed: ok ? 1 : 0, failed: ok ? 0 : 1 }) {
  console.log(`${ok ? '✓' : '✗'} ${name}: ${counts.passed} passed, ${counts.failed} failed`);
  if (!ok) console.log(`${output}\n`);
  return counts;
}

/** The closing line, and the exit code that goes with it. */
export function finish(steps) {
  const sum = (key) => steps.reduce((total, step) => total + step[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') > 0 ? 1 : 0;
}
