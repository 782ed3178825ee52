/*
 * Checks how the address is put together and which section an uploaded document ends up in.
 */
import { reviewSections } from './reviewSections';

test.each([
  [{ pincode: '400053', state: '', address: '12B Link Road' }, '12B Link Road, 400053'],
  [{}, '--'],
  [undefined, '--'],
])('the address %j reads "%s"', (addressDetails, value) => {
  // Index 2 is the address section.
  expect(reviewSections({ addressDetails }, [])[2]?.items).toEqual([{ label: 'Address', value }]);
});

test.each([
  ['resident_individual', []],
  ['non_resident_individual', ['cml']],
])('a %s sees each document in its section', (residentialStatus, demat) => {
  const userDocs = ['cml', 'poi', 'bank', 'demat', 'address_1'].map((type) => ({ type }));
  const types = reviewSections({ residentialStatus }, userDocs).map(({ documents }) =>
    documents.map(({ type }) => type),
  );
  // The 'cml' document shows up for the non-resident only, and the 'demat' one for neither.
  expect(types).toEqual([[], [], ['poi', 'address_1'], ['bank'], demat]);
});
