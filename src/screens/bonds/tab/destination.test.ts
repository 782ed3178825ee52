import { bondDestination, mldDestination } from './destination';

test.each([
  [{}, true, 'page', 'page'],
  [{ userInRfqCug: true }, true, 'rfq', 'rfq'],
  [{ userInRfqCug: true }, false, 'page', 'page'],
  [{ source: 'kivoeasy' }, true, 'kivo', 'kivo'],
  [{ source: 'kivoeasy', userInRfqCug: true }, true, 'kivo', 'rfq'],
  [{ source: 'kivoeasy', userInRfqCug: true }, undefined, 'kivo', 'kivo'],
])('%j with client code %s: a bond opens %s, an MLD %s', (fields, uccCreated, bond, mld) => {
  const asset = { product: 'a1', ...fields };
  const user = { ucc: { bse: { uccCreated } } };
  expect([bondDestination(asset, user), mldDestination(asset, user)]).toEqual([bond, mld]);
});
