// npm run dev: like npm start, with live reload.
import 'tsx';
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { host, LOOPBACK, servingPort, tryPort } from './port.mjs';

const port = String(await servingPort());
const sandboxPort = String(await tryPort(0));
const { default: sandbox } = await import('../sandbox/app.ts');

function start(script, args, extraEnv) {
  const { CI: _, ...environment } = process.env; // CI disables file watching
  // Expo listens on "localhost", and `adb reverse` connects over IPv4 only.
  return spawn(process.execPath, ['--dns-result-order=ipv4first', script, ...args], {
    env: { ...environment, ...extraEnv },
    stdio: ['ignore', 'pipe', 'pipe'],
    // Only this process receives Ctrl+C, and stops each child once. Windows would open a window for each.
    detached: process.platform !== 'win32',
  });
}

const sandboxServer = start(
  'node_modules/tsx/dist/cli.mjs',
  ['watch', '--clear-screen=false', 'sandbox/main.ts'],
  { PORT: sandboxPort, HOST: LOOPBACK },
);
// Expo proxies requests to the sandbox. It listens either on loopback or on every interface.
const hostFlag = [LOOPBACK, 'localhost', '::1'].includes(host) ? '--localhost' : '--lan';
const expoServer = start('node_modules/expo/bin/cli', ['start', hostFlag, '--port', port], {
  SANDBOX_PORT: sandboxPort,
  SANDBOX_PATHS: sandbox.PREFIXES.join(' '),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1', // skips the debugger download and network advertising
});

const IGNORED_OUTPUT =
  /^$|^(Starting|React Compiler|Using src\/app|Networking|Skipping TypeScript|Logs for)/;
function printLine(line) {
  if (line.startsWith('Waiting on')) {
    console.log(`Parvel Money runs on http://localhost:${port}/sandbox/phone`);
  } else if (!IGNORED_OUTPUT.test(line)) console.log(line);
}

const children = [sandboxServer, expoServer];
for (const { stdout, stderr } of children) {
  for (const stream of [stdout, stderr]) createInterface(stream).on('line', printLine);
}

/** The first call sets the exit code. */
function stop(code) {
  process.exitCode ??= code;
  for (const child of children) child.kill();
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
for (const child of children) child.on('exit', (code) => stop(code ?? 1));
