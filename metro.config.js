const { createHash } = require('node:crypto');
const { request, Server } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// EXPO_PUBLIC_ variables are inlined into the bundle, so changing them must invalidate the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

// Modules run when they are first used: most aren't needed before the first screen shows. Otherwise
// these are Expo's defaults.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/** Set by `npm run dev`: the sandbox's port and the path prefixes that it serves. */
const { SANDBOX_PORT, SANDBOX_PATHS } = process.env;

function proxyToSandbox(incoming, outgoing) {
  const { url: path, method, headers } = incoming;
  const forwarded = request({ port: SANDBOX_PORT, path, method, headers }, (response) => {
    outgoing.writeHead(response.statusCode, response.headers);
    response.pipe(outgoing);
  });
  forwarded.on('error', () => outgoing.writeHead(502).end('The sandbox is starting.'));
  incoming.pipe(forwarded);
}

/** Expo answers with an error to the origin "null", which the isolated checkout page has. */
function acceptIsolatedPages() {
  const { emit } = Server.prototype;
  Server.prototype.emit = function (event, ...args) {
    if (event === 'request' && args[0].headers.origin === 'null') delete args[0].headers.origin;
    return emit.call(this, event, ...args);
  };
}

if (SANDBOX_PORT) {
  acceptIsolatedPages();
  const paths = SANDBOX_PATHS.split(' ');
  config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) =>
    paths.includes(incoming.url.split('/')[1])
      ? proxyToSandbox(incoming, outgoing)
      : metro(incoming, outgoing, next);
}

module.exports = config;
