/*
 * Runs the applicant rules on plain values, without rendering a form. The table changes one or two
 * details of a valid new user, or the context around them, and compares the messages of all four
 * fields. The last test pins which of the typed and the stored details win.
 */
import { type Applicant, type FormContext, fieldValues, validateApplicant } from './applicantRules';

const DEMAT = '1208160012345678';
const VALID: Applicant = {
  pan: 'ABCPI1234K',
  name: 'Ananya Iyer',
  demat: DEMAT,
  demat1: DEMAT,
  upiLocalPart: 'a.iyer-1',
};
const NEW_USER: FormContext = { userDetails: {}, userApproved: false, isOnlineMode: true };
/**
 * Laid over NEW_USER it keeps the empty userDetails, which count as loaded. The row that expects
 * "not loaded" has to set them to undefined.
 */
const APPROVED = { userApproved: true };
/**
 * Sixteen equal characters pass the length and the match check, so these spaces reach the last
 * check of the demat number.
 */
const BLANK = ' '.repeat(16);
const BAD_UPI = { upiId: 'Please enter a valid UPI Id' };

test.each<[Partial<Applicant>, Partial<FormContext>, object]>([
  [{}, {}, {}],
  [{ pan: 'ABCP11234K' }, {}, { pan: 'Invalid PAN' }],
  [{ pan: '' }, APPROVED, {}],
  [{ name: '  ' }, APPROVED, { name: 'Name is required' }],
  [{ demat: '120816' }, {}, { demat: 'Please enter a valid Demat number' }],
  [{ demat1: '' }, {}, { demat: 'Demat Number does not match.' }],
  [{ demat: BLANK, demat1: BLANK }, {}, { demat: 'Please enter and verify a valid Demat number' }],
  [{ demat: '' }, APPROVED, { demat: expect.stringContaining('contact support') }],
  [{}, { ...APPROVED, userDetails: undefined }, { demat: expect.stringContaining('not loaded') }],
  [{ upiLocalPart: 'ab' }, {}, {}],
  [{ upiLocalPart: 'a' }, {}, BAD_UPI],
  [{ upiLocalPart: 'a'.repeat(257) }, {}, BAD_UPI],
  [{ upiLocalPart: 'ananya@ybl' }, {}, BAD_UPI],
  [{ upiLocalPart: '' }, { isOnlineMode: false }, {}],
])('validates %j for %j', (values, context, errors) => {
  // The empty messages are part of the expectation, so a row also fails if another field
  // complains.
  expect(validateApplicant({ ...VALID, ...values }, { ...NEW_USER, ...context })).toEqual({
    ...{ pan: '', name: '', demat: '', upiId: '' },
    ...errors,
  });
});

test("edits win over stored details, except an approved user's", () => {
  const context = { ...NEW_USER, userDetails: { pan: 'abcpi1234k', name: 'Ananya', demat: DEMAT } };
  const edits = { name: '', demat: '12', upiLocalPart: 'ai' };
  const stored = { pan: 'ABCPI1234K', name: 'Ananya', demat: DEMAT, demat1: DEMAT };
  // An emptied name is an edit too and beats "Ananya". The stored number fills both demat fields,
  // so demat1 keeps it while demat becomes "12".
  expect(fieldValues(edits, context)).toEqual({ ...stored, ...edits });
  expect(fieldValues(edits, { ...context, ...APPROVED })).toEqual({
    ...stored,
    upiLocalPart: 'ai',
  });
});
