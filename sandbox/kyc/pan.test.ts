import { newPerson } from '../people';
import { newSandbox } from '../state';
import { checkPan } from './pan';

const ASHA = { pan: 'AAAPR1234K', name: 'Asha Rao', dob: '01-02-1995' };
const year = new Date().getFullYear();

test.each([
  ['her own', {}, ASHA],
  ['her name in another spelling', { name: ' asha  RAO' }, ASHA],
  ['the PAN alone', { name: undefined, dob: undefined }, ASHA],
  ['another name', { name: 'Usha Rao' }, 'Invalid Name (Asha Rao)'],
  ['another birthday', { dob: '02-02-1995' }, 'Invalid Dob (as per PAN records)'],
  ['the PAN of a non-user', { pan: 'ABCPD1234E' }, 'Invalid Name (Devika Deshmukh)'],
  ['the PAN of another user', { pan: 'AGTPN6037Q' }, 'PAN is already linked to another account'],
  ['a child', { dob: `31-12-${year - 17}` }, 'Invalid Dob (you have to be 18 years old)'],
  ['no date', { dob: 'yesterday' }, 'Invalid Dob (you have to be 18 years old)'],
  ['no PAN', { pan: 'AAAPR1234' }, 'Invalid PAN'],
])('PAN check: %s', (_, changes, result) => {
  const sandbox = newSandbox();
  const person = newPerson('919876543210');
  checkPan(sandbox, person, ASHA);
  const { name, dob } = ASHA;
  const expected = typeof result === 'string' ? result : { name, dob };
  expect(checkPan(sandbox, person, { ...ASHA, ...changes })).toEqual(expected);
});
