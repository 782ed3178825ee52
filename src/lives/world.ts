import crypto from 'node:crypto';
import { createHosts } from './hosts';
import { createJudge } from './judge';
import { createLine } from './line';
import { followOrders } from './orders';
import { createPhone } from './phone';
import type { Product } from './product';
import { createQuirks } from './quirks';
import { createRandom } from './random';
import { createUser } from './user';
import { createWatch } from './watch';
import { createWebPages } from './webPages';

const START = new Date('2026-12-28T05:30:00Z').getTime(); // 11:00 in India

/** The same ids, keys and delays in every run. */
function removeChance(seed: number) {
  let count = 0;
  const nextId = () => {
    count += 1;
    return `${count.toString(16).padStart(8, '0')}-0000-4000-8000-000000000000` as const;
  };
  const mocks = [
    jest.spyOn(crypto, 'randomUUID').mockImplementation(nextId),
    jest.spyOn(Math, 'random').mockImplementation(createRandom(seed).next),
  ];
  return () => {
    for (const mock of mocks) mock.mockRestore();
  };
}

/** The hosts, a phone with the app, and its user, on a clock of their own. */
export async function createWorld(product: Product, seed: number) {
  jest.useFakeTimers({ now: START });
  const restoreChance = removeChance(seed);
  const judge = createJudge(product);
  const hosts = createHosts((isByItself) => {
    if (orders.update(isByItself)) watch.restart();
    quirks.note();
  });
  const person = await hosts.findPerson(product.phone);
  const { hasPaid } = hosts;
  const orders = followOrders({ product, person, hasPaid, onChange: judge.onOrderChange });
  const quirks = createQuirks({ hosts, product, person });
  const line = createLine({ hosts: quirks, product, onOrderSent: judge.onOrderSent });
  const onMessage = (text: string) => judge.onMessage(text, orders, quirks.has('late'));
  const phone = createPhone({
    ...{ hosts, line, quirks, onMessage },
    onCheckout: judge.onCheckout,
    onPress: () => watch.restart(),
    onTime: () => watch.look(),
  });
  const watch = createWatch({ product, phone, judge, now: () => hosts.run(() => Date.now()) });
  const webPages = createWebPages(hosts, quirks);
  const user = createUser(phone, product, webPages);

  phone.write('session', JSON.stringify(await hosts.signIn(product.phone)));
  await phone.start();
  await user.openPage();

  return {
    ...{ product, person, judge, hosts, quirks, orders, line, phone, watch, user, webPages },
    async end() {
      await phone.end();
      await hosts.finish();
      phone.restore();
      jest.clearAllTimers();
      restoreChance();
    },
  };
}

export type World = Awaited<ReturnType<typeof createWorld>>;
