/** @jest-environment ./src/lives/environment.js */
import { live, type Outcome } from './live';
import { PRODUCTS } from './products';
import { kindOf, shrink } from './shrink';
import type { Step } from './steps';

// Runs in a process of its own for `npm run lives`, which passes the job and reads the results.

interface Job {
  /** They take turns. */
  products: string[];
  /** These steps, or random ones of `count` seeds from `seed` on. */
  steps?: Step[];
  seed?: number;
  count?: number;
  /** Leaves out what a failure doesn't need. */
  shrinks?: boolean;
  /** The time at which the job ends, done or not. */
  until: number;
}

const now = Date.now.bind(Date);

function report(product: string, seed: number, { failure, ...outcome }: Outcome) {
  const result = { product, seed, ...outcome, failure: failure && kindOf(failure) };
  process.stdout.write(`${JSON.stringify(result)}\n`);
}

test(
  'lives',
  async () => {
    const job: Job = JSON.parse(process.env.LIVES_JOB ?? '');
    const { steps, seed: first = 0, count = 1, shrinks, until } = job;
    for (let seed = first; seed < first + count && now() < until; seed += 1) {
      const name = job.products[seed % job.products.length] ?? '';
      const product = PRODUCTS[name];
      if (!product) throw new Error(`There is no product "${name}".`);
      const outcome = await live(product, steps ?? seed);
      const { failure } = outcome;
      const small =
        shrinks && failure && (await shrink(product, { ...outcome, failure }, () => now() > until));
      report(name, seed, small || outcome);
    }
  },
  2 ** 31 - 1,
);
