import { once } from 'node:events';
import { createServer } from 'node:net';

export const LOOPBACK = '127.0.0.1';
export const host = process.env.HOST || LOOPBACK;

/** Binds the port briefly and returns its number. Pass 0 for any free port. */
export async function tryPort(port, address = host) {
  const server = createServer().listen(Number(port), address);
  await once(server, 'listening');
  const boundPort = server.address().port;
  server.close();
  await once(server, 'close');
  return boundPort;
}

/** Returns the port to serve on, or exits if it is unavailable. */
export async function servingPort() {
  const port = process.env.PORT ?? '8080';
  try {
    // Browsers look for "localhost" there first, and would show what another program serves.
    await tryPort(port, '::1').catch((error) => {
      if (error.code === 'EADDRINUSE') throw error;
    });
    return await tryPort(port);
  } catch (error) {
    const reason =
      error.code === 'EADDRINUSE' ? 'is in use' : `can't be opened on ${host} (${error.code})`;
    console.error(`Port ${port} ${reason}. Name another one in PORT, for example PORT=8081.`);
    return process.exit(1);
  }
}
