/*
 * Runs a table of cases through getDocumentStatus, then checks on one mixed list which remarks
 * getRejectRemarks joins for the bank, address and PAN cards.
 */
import { getDocumentStatus, getRejectRemarks } from './documentStatus';

const ADDRESS = { addressDocType: 'address', addressDetails: {} };
const PAN = { pan: 'ABCPD1234E', dob: '1990-05-09', income: '3', gender: 'F' };
/**
 * Counts as present, like a verified account, so a remark on the bank turns it into "fail" and not
 * "empty".
 */
const IN_REVIEW = { bankVerified: { status: 'verification under process' } };
const remark = (type: string) => ({ type, remarks: `Bad ${type}` });

// Each row holds the type, details, remarks, approval and expected status. The last row has no
// details and a remark, yet approval decides.
test.each([
  ['pan', {}, [], false, 'empty'],
  ['pan', { ...PAN, gender: '' }, [], false, 'empty'],
  ['pan', PAN, [remark('pan')], false, 'pending'],
  ['address', ADDRESS, [remark('pan')], false, 'fail'],
  ['address', { addressDetails: {} }, [remark('poi')], false, 'empty'],
  ['bank', { bankVerified: { status: 'verified' } }, [remark('address')], false, 'pending'],
  ['bank', IN_REVIEW, [remark('bank')], false, 'fail'],
  ['bank', { bankVerified: { status: 'verification failed' } }, [], false, 'empty'],
  ['demat', {}, [remark('demat')], true, 'success'],
] as const)('%s with %j and %j, approved: %s, is "%s"', (...row) => {
  const [type, details, remarks, isApproved, status] = row;
  expect(getDocumentStatus(type, details, remarks, isApproved)).toBe(status);
});

test('a card shows the remarks on its own documents', () => {
  // The last remark has no text, so it adds nothing to any result.
  const remarks = [remark('bank'), remark('pan'), remark('bank'), { type: 'poi' }];
  expect(getRejectRemarks('bank', remarks)).toBe('Bad bank, Bad bank');
  expect(getRejectRemarks('address', remarks)).toBe('Bad pan');
  expect(getRejectRemarks('pan', remarks)).toBe('');
});
