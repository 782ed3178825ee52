// Lives through the scenarios of one file, with a bundle for real servers. The sandbox answers for those.
import { workerData } from 'node:worker_threads';
import { require } from 'tsx/cjs/api';
import { createPhone } from './phone.mjs';
import { enter, reportFault, watchUncaughtErrors } from './reporter.mjs';
import { waitFor } from './user.mjs';

const { createSandbox } = require('../../sandbox/app.ts', import.meta.url);
const { bundle, platform, file, name: wanted = '' } = workerData;

let expectedError;
function reportError(text) {
  if (!expectedError?.test(text)) reportFault(text);
}
watchUncaughtErrors(reportError);

async function live({ name, hasSdks = true, expects, run }) {
  enter(name);
  expectedError = expects;
  const phone = createPhone({ bundle, platform, hasSdks, sandbox: createSandbox(), reportError });
  try {
    await run(phone);
    await waitFor('The end of an animation', phone.isSettled);
  } catch (error) {
    reportFault(error.stack);
  }
  phone.switchOff();
}

const { default: scenarios } = await import(`./scenarios/${file}`);
for (const scenario of scenarios) {
  const { name, platforms = [platform] } = scenario;
  if (name.includes(wanted) && platforms.includes(platform)) await live(scenario);
}
process.exit(); // timers outside the app would go on
