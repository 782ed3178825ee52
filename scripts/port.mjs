import { once } from 'node:events';
import { createServer } from 'node:net';

/** Opens the port for a moment; 0 stands for any free one. Gives its number. */
export async function tryPort(port) {
  const server = createServer().listen(Number(port));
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
    const reason = error.code === 'EADDRINUSE' ? 'is in use' : `can't be opened (${error.code})`;
    console.error(`Port ${port} ${reason}. Name another one in PORT, for example PORT=8081.`);
    return process.exit(1);
  }
}
