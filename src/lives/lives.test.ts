/** @jest-environment ./src/lives/environment.js */
import { FOUND } from './found';
import { live } from './live';
import { PRODUCTS } from './products';

const lives = Object.entries(PRODUCTS).flatMap(([name, product]) =>
  Object.entries(FOUND[name] ?? {}).map(([title, steps]) => ({
    name,
    title,
    product,
    steps,
  })),
);

test.each(lives)('$name: $title', async ({ product, steps }) => {
  const { failure, log } = await live(product, steps);
  expect(failure && log.join('\n')).toBeUndefined();
});
