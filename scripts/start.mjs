// npm start: serves the app and the sandbox API on one port.
import 'tsx';
import { build } from './build.mjs';
import { servingPort } from './port.mjs';

const port = await servingPort();
await build();
await import('../sandbox/main.ts');
console.log(`Parvel Money runs on http://localhost:${port}`);
