// npm run lives: lives random lives of orders until the time is up, and shrinks what went wrong.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { createInterface } from 'node:readline';
import { parseArgs } from 'node:util';

const USAGE = `npm run lives -- [options]
  --minutes N      how long it looks for failures (5)
  --lives N        how many lives instead
  --cores N        (all)
  --product a,b    (all in src/lives/products)
  --seed N         that life only; with --minutes or --lives, the first one
  --steps JSON     lives these steps: JSON, or a file that holds it`;

const text = { type: 'string' };
const options = { minutes: text, lives: text, cores: text, product: text, seed: text, steps: text };
const { values } = parseArgs({ options: { ...options, help: { type: 'boolean' } } });
if (values.help) {
  console.log(USAGE);
  process.exit();
}

const allProducts = readdirSync('src/lives/products')
  .map((file) => file.replace(/\.ts$/, ''))
  .filter((name) => name !== 'index');
const products = values.product?.split(',') ?? allProducts;
const unknown = products.find((name) => !allProducts.includes(name));
if (unknown) {
  console.error(`There is no product "${unknown}", only ${allProducts.join(', ')}.`);
  process.exit(2);
}

const isSingle = values.steps || (values.seed && !values.minutes && !values.lives);
const cores = Number(values.cores ?? availableParallelism());
const firstSeed = Number(values.seed ?? Math.floor(Date.now() / 1000) % 1_000_000_000);
const maxLives = isSingle ? products.length : Number(values.lives ?? Number.POSITIVE_INFINITY);
const begin = Date.now();
const MINUTE = 60_000;
const end =
  isSingle || values.lives ? Number.MAX_SAFE_INTEGER : begin + (values.minutes ?? 5) * MINUTE;

/** A process takes as long to start as for ten lives. */
const LIVES_PER_PROCESS = 100;
const livesPerJob = Math.min(LIVES_PER_PROCESS, Math.ceil(maxLives / cores));
const SHRINK_MS = 2 * MINUTE;

/** Runs one worker, and calls `onResult` after each of its lives. */
function runWorker(job, onResult) {
  const jest = ['node_modules/jest/bin/jest.js', '--testMatch', '**/src/lives/worker.ts'];
  const env = { ...process.env, LIVES_JOB: JSON.stringify(job) };
  const child = spawn(process.execPath, [...jest, '--silent'], {
    env,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let errors = '';
  child.stderr.on('data', (data) => {
    errors += data;
  });
  createInterface({ input: child.stdout }).on('line', (line) => onResult(JSON.parse(line)));
  return new Promise((resolve) => {
    child.on('close', (code) => {
      if (code !== 0) crashes.push(errors);
      resolve();
    });
  });
}

/** Runs jobs on every core until `nextJob` has no more. */
const onAllCores = (nextJob) =>
  Promise.all(
    Array.from({ length: cores }, async () => {
      for (let job = nextJob(); job && crashes.length === 0; job = nextJob()) await job();
    }),
  );

const crashes = [];
/** By product and what went wrong. */
const failures = new Map();
let count = 0;
/** What users of ordinary lives were asked about earlier payments. */
const ordinary = { lives: 0, questions: 0 };
let planned = 0;

function keep(result) {
  count += 1;
  if (result.questions !== undefined) {
    ordinary.lives += 1;
    ordinary.questions += result.questions;
  }
  if (!result.failure) return;
  const key = `${result.product}: ${result.failure}`;
  const known = failures.get(key);
  if (known) known.count += 1;
  else {
    failures.set(key, { ...result, count: 1 });
    if (!isSingle) console.log(`seed ${result.seed}, ${key}`);
  }
}

function nextSearch() {
  if (planned >= maxLives || Date.now() >= end) return undefined;
  const job = {
    products,
    seed: firstSeed + planned,
    count: Math.min(livesPerJob, maxLives - planned),
    until: end,
  };
  planned += job.count;
  return () => runWorker(job, keep);
}

const summary = () => {
  const failed = [...failures.values()].reduce((sum, failure) => sum + failure.count, 0);
  const seconds = Math.round((Date.now() - begin) / 1000);
  return `${count} lives in ${seconds} s: ${failed} failed, in ${failures.size} ways`;
};

const quote = (steps) => `'${JSON.stringify(steps).replaceAll("'", '\\u0027')}'`;

async function search() {
  console.log(`${products.join(', ')} on ${cores} cores, from seed ${firstSeed} on`);
  const progress = setInterval(() => console.log(summary()), 30_000);
  await onAllCores(nextSearch);
  clearInterval(progress);

  const found = [...failures.entries()].sort(([, a], [, b]) => b.count - a.count);
  if (found.length > 0) console.log(`${summary()}. Looking for their fewest steps …`);
  await onAllCores(() => {
    const next = found.shift();
    if (!next) return undefined;
    const [key, { product, steps, seed, count: times }] = next;
    const job = { products: [product], steps, shrinks: true, until: Date.now() + SHRINK_MS };
    return () =>
      runWorker(job, (small) => {
        console.log(`\n=== ${key}\n${times} times, first with seed ${seed}`);
        console.log(small.log.join('\n'));
        console.log(`npm run lives -- --product ${product} --steps ${quote(small.steps)}`);
      });
  });
}

/** Prints one life of each product. */
async function show() {
  const { steps } = values;
  const given = steps && JSON.parse(existsSync(steps) ? readFileSync(steps, 'utf8') : steps);
  for (const product of products) {
    const job = { products: [product], steps: given, seed: firstSeed, until: end };
    await runWorker(job, (result) => {
      keep(result);
      console.log(`\n=== ${product}\n${result.log.join('\n')}`);
    });
  }
}

await (isSingle ? show() : search());
for (const crash of crashes) console.error(crash);
console.log(`\n${summary()}`);
console.log(
  `In ${ordinary.lives} ordinary lives, users were asked ${ordinary.questions} times about an earlier payment`,
);
process.exitCode = failures.size > 0 || crashes.length > 0 ? 1 : 0;
