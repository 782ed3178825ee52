/*
 * Checks the address rules without rendering anything: which message comes first, whether Next
 * would be enabled, and what the masks remove.
 */
import {
  addressMask,
  districtMask,
  getInitialState,
  isAddressReady,
  validateAddressForm,
} from './addressForm';

const VALID = getInitialState({
  address: '12 MG Road',
  districtOrCity: 'Pune',
  state: 'Maharashtra',
  pincode: '411001',
});

// Each row changes one field of VALID. The locality of 60 characters is the case where a message
// exists and the form still counts as ready.
test.each([
  [{}, undefined, true],
  [{ permanentAddress: ' 12 MG ' }, 'Address should be at least 6 characters', false],
  [{ locality: 'NW' }, 'Locality should be at least 3 characters', false],
  [{ locality: 'x'.repeat(60) }, 'Locality should not exceed 50 characters', true],
  [{ city: 'पुणे' }, 'District should contain only characters', false],
  [{ state: '' }, 'Please select your state', false],
  [{ pincode: '41100' }, 'Pin code should be 6 digits', false],
  [{ pincode: '411 001' }, 'Pin code should contain only digits', false],
])('validates %j', (change, message, isReady) => {
  const form = { ...VALID, ...change };
  expect(Object.values(validateAddressForm(form)).find(Boolean)).toBe(message);
  expect(isAddressReady(form)).toBe(isReady);
});

test('the masks keep only what belongs in an address', () => {
  // The line break goes but the space after it stays.
  expect(addressMask('#4-B/2,\n (पुणे) Rd.@!&')).toBe('#4-B/2, (पुणे) Rd.');
  expect(districtMask('Pune-1 पुणे')).toBe('Pune पुणे');
});
