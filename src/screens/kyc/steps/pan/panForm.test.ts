/*
 * Checks how refusals, stored dates and the stage of the KYC are turned into what the PAN form
 * shows.
 */
import { fieldState, getInitialState, PAN_FAILURE, routePanError } from './panForm';

const CORRECTED = expect.stringMatching(/the name on your PAN card.* verify again/);

// The name is looked for first: "A DOB" is a name here and must not send the message to the date
// field.
test.each([
  ['Invalid Name (A DOB)', { name: 'A DOB', errors: { name: CORRECTED } }],
  ['Invalid Name', { errors: { name: 'Invalid Name' } }],
  ['Invalid Dob (under 18)', { errors: { dob: 'Invalid Dob (under 18)' } }],
  ['DOB differs', { errors: { dob: 'DOB differs' } }],
  ['Invalid PAN', { errors: { pan: 'Invalid PAN' } }],
  [undefined, { errors: { pan: PAN_FAILURE } }],
])('routes the refusal %s', (message, refusal) => {
  expect(routePanError(message)).toEqual(refusal);
});

// Two stored formats are read; a day that doesn't exist leaves the field empty.
test.each([
  ['09-05-1990', '09/05/1990'],
  ['1990-05-09', '09/05/1990'],
  ['31-02-1990', ''],
])('shows the stored date of birth %s as "%s"', (dob, shown) => {
  expect(getInitialState({ dob }).dob).toBe(shown);
});

// A finished KYC can't be edited, but a SUCCESSFUL one stays ungreyed even in PREVIEW mode, unlike
// the REJECTED one in EDIT mode.
test.each([
  ['REJECTED', null, { editable: true, greyed: false, isSavedPan: false }],
  ['REJECTED', 'EDIT', { editable: false, greyed: true, isSavedPan: false }],
  ['COMPLETED', null, { editable: false, greyed: true, isSavedPan: true }],
  ['SUCCESSFUL', 'PREVIEW', { editable: false, greyed: false, isSavedPan: true }],
] as const)('the fields of a %s KYC in mode %s', (kycStatus, kycMode, state) => {
  const pan = 'ABCPD1234E';
  expect(fieldState({ kycStatus, kycMode, tpdData: { pan } }, pan)).toEqual(state);
});
