import { once } from 'node:events';
import { createServer } from 'node:net';

export const LOOPBACK = '127.0.0.1';
/** The address to listen on. */
export const host = process.env.HOST || LOOPBACK;

/** Opens the port for a moment; 0 stands for any free one. Gives its number. */
export async function tryPort(port) {
  const server = createServer().listen(Number(port), host);
  await once(server, 'listening');
  const opened = server.address().port;
  server.close();
  await once(server, 'close');
  return opened;
}

/** The port to serve on. One that can't be had ends the command. */
export async function servingPort() {
  const port = process.env.PORT ?? '8080';
  try {
    return await tryPort(port);
  } catch (error) {
    const reason =
      error.code === 'EADDRINUSE' ? 'is in use' : `can't be opened on ${host} (${error.code})`;
    console.error(`Port ${port} ${reason}. Name another one in PORT, for example PORT=8081.`);
    return process.exit(1);
  }
}
