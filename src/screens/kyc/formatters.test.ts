import { formatPersonalDetails } from './formatters';

test.each([
  [
    { dob: '05-11-1990', income: '3', gender: 'O', residentialStatus: 'non_resident_individual' },
    { dob: '05/11/1990', income: '₹5L - 10L', gender: 'Others', residentialStatus: 'NRI' },
  ],
  [
    { name: 'Meera', dob: '1990-11-05', income: '9', gender: '' },
    { name: 'Meera', dob: '05/11/1990', income: '--', gender: '--', residentialStatus: '--' },
  ],
  [{ dob: '31-02-1990' }, { dob: '--', income: '--', gender: '--', residentialStatus: '--' }],
  [null, {}],
])('%j is shown as %j', (stored, shown) => {
  expect(formatPersonalDetails(stored)).toEqual(shown);
});
