const { createHash } = require('node:crypto');
const { request } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are written into the code, so what was cached under other settings is of no use.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

/** Set by npm run dev: where the sandbox listens, and the first parts of the paths that it answers. */
const { SANDBOX_PORT, SANDBOX_PATHS } = process.env;

function proxyToSandbox(incoming, outgoing) {
  const { url: path, method, headers } = incoming;
  const forwarded = request({ port: SANDBOX_PORT, path, method, headers }, (answer) => {
    outgoing.writeHead(answer.statusCode, answer.headers);
    answer.pipe(outgoing);
  });
  forwarded.on('error', () => outgoing.writeHead(502).end('The sandbox is starting.'));
  incoming.pipe(forwarded);
}

if (SANDBOX_PORT) {
  const paths = SANDBOX_PATHS.split(' ');
  config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) =>
    paths.includes(incoming.url.split('/')[1])
      ? proxyToSandbox(incoming, outgoing)
      : metro(incoming, outgoing, next);
}

module.exports = config;
