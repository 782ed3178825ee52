// npm run dev: the same as npm start, with every change shown at once.
import 'tsx';
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { host, LOOPBACK, servingPort, tryPort } from './port.mjs';

const port = String(await servingPort());
const sandboxPort = String(await tryPort(0));
const { default: sandbox } = await import('../sandbox/app.ts');

function start(script, args, settings) {
  const { CI: _, ...environment } = process.env; // with CI set nothing is watched
  // Expo listens on "localhost", and `adb reverse` connects over IPv4 only.
  return spawn(process.execPath, ['--dns-result-order=ipv4first', script, ...args], {
    env: { ...environment, ...settings },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true, // Ctrl+C comes to this process alone, which passes it on once
  });
}

const answers = start(
  'node_modules/tsx/dist/cli.mjs',
  ['watch', '--clear-screen=false', 'sandbox/main.ts'],
  { PORT: sandboxPort, HOST: LOOPBACK },
);
// Expo passes requests on to the sandbox. It listens either on loopback or on every interface.
const reach = [LOOPBACK, 'localhost', '::1'].includes(host) ? '--localhost' : '--lan';
const app = start('node_modules/expo/bin/cli', ['start', reach, '--port', port], {
  SANDBOX_PORT: sandboxPort,
  SANDBOX_PATHS: sandbox.PREFIXES.join(' '),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1', // no download of debugging tools, no announcement in the network
});

const CHATTER =
  /^$|^(Starting|React Compiler|Using src\/app|Networking|Skipping TypeScript|Logs for)/;
function show(line) {
  if (line.startsWith('Waiting on')) {
    console.log(`Parvel Money runs on http://localhost:${port}/sandbox/phone`);
  } else if (!CHATTER.test(line)) console.log(line);
}

const children = [answers, app];
for (const { stdout, stderr } of children) {
  for (const stream of [stdout, stderr]) createInterface(stream).on('line', show);
}

/** The first to end decides how the command ends. */
function stop(code) {
  process.exitCode ??= code;
  for (const child of children) child.kill();
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
for (const child of children) child.on('exit', (code) => stop(code ?? 1));
