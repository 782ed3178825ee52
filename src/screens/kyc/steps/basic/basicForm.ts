/*
 * Translates between the saved third-party data and the options shown in the basic-details form,
 * and holds the rules for validating and comparing them. The functions are pure, so the caller
 * passes in the saved record and the documents.
 */
import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import { ResidentStatus } from '@/constants/kyc';
import { hasDocument } from '@/store/userKYC/completeness';
import type { Choice } from '@/utils/choice';
import { findOption, genderOptions, incomeOptions, residentOptions } from '../../options';

/**
 * An undefined entry is a question without an answer.
 */
export type BasicForm = Record<'gender' | 'income' | 'residence', Choice<string> | undefined>;

export const getInitialState = (saved: ThirdPartyData | null): BasicForm => ({
  gender: findOption(genderOptions, saved?.gender),
  income: findOption(incomeOptions, saved?.income),
  residence: findOption(residentOptions, saved?.residentialStatus),
});

/**
 * An answered question gives false and an open one its message, so the form is valid when all
 * three are false.
 */
export const validateBasicDetails = ({ gender, income, residence }: BasicForm) => ({
  gender: !gender && 'Gender is required',
  income: !income && 'Income is required',
  residence: !residence && 'Residential Status is required',
});

/**
 * Sends all three answers, even when an edit changed just one.
 */
export const toThirdPartyData = ({ gender, income, residence }: BasicForm): ThirdPartyData => ({
  productName: 'zefBonds',
  gender: gender?.value,
  income: income?.value,
  residentialStatus: residence?.value,
});

/**
 * Without a saved record, any answer counts as a change, because it is compared with undefined.
 */
export const hasBasicDetailsChanged = (form: BasicForm, saved: ThirdPartyData | null): boolean =>
  form.gender?.value !== saved?.gender ||
  form.income?.value !== saved?.income ||
  form.residence?.value !== saved?.residentialStatus;

/** A resident who becomes an NRI has to add the client master list of the demat account. */
export const needsCml = (
  { residence }: BasicForm,
  saved: ThirdPartyData | null,
  documents: readonly UserDocument[],
): boolean =>
  saved?.residentialStatus === ResidentStatus.RESIDENT_INDIAN &&
  residence?.value !== saved.residentialStatus &&
  !hasDocument(documents, 'cml');
