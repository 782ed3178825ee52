import { thirdPartyDataSchema } from '@/api/userRecords';
import { readAddressForm, stateOptions } from './address/addressForm';
import { readBankForm } from './bank/bankForm';
import { readPanForm } from './pan/panForm';

// The KYC wizard writes some of the same details in another form.
test.each([
  ['28-02-1995', '1995-02-28'],
  ['1995-02-28', '1995-02-28'],
  ['31-02-1995', ''],
  [undefined, ''],
])('the date of birth %s is read as "%s"', (dob, read) => {
  expect(readPanForm({ dob }).dob).toBe(read);
});

test.each([
  ['SB', 'SB'],
  ['Savings Account', 'SB'],
  ['NRO Account', 'NO'],
  ['Demat', ''],
])('the account type %s is read as "%s"', (accountType, read) => {
  expect(readBankForm(thirdPartyDataSchema({ accountType })).accountType).toBe(read);
});

test.each(['Jammu and Kashmir', 'Tamil Nadu', 'Ladakh'])('%s is among the states', (state) => {
  const form = readAddressForm({ addressDetails: { state } });
  const names = stateOptions(form.state).map(({ value }) => value);
  expect(names.filter((name) => name.toLowerCase() === state.toLowerCase())).toEqual([state]);
});
