/** The checkpoints to request in order to determine a user's state. */
export interface CheckpointQuery {
  /**
   * Names the group that the checkpoints belong to. A query has one path, so checkpoints of two
   * groups need two queries.
   */
  path: string;
  /**
   * Plain strings, so the compiler does not notice a misspelled checkpoint.
   */
  checkpoints: readonly string[];
}

/**
 * The entries are queries and not results: the caller still has to derive the state from the
 * replies. The union of keys makes the compiler demand an entry for each state, so a new state has
 * to be added in both places.
 */
export const USER_STATES: Readonly<
  Record<'ALL_DOCS_UPLOADED' | 'OB_USER_APPROVED', CheckpointQuery>
> = {
  ALL_DOCS_UPLOADED: {
    path: 'thirdPartyOnboarding',
    checkpoints: [
      'noThirdPartyDataAdded',
      'partialThirdPartyDataAdded',
      'anyDocUploadedForThirdParty',
      'allDocUploadedForThirdParty',
      'noDocUploadedForThirdParty',
      'productWiseAccountStatus',
    ],
  },
  OB_USER_APPROVED: {
    path: 'obUserTxn',
    checkpoints: [
      'obUserAdminResponseDone',
      'obUserApproved',
      'obUserNotInvested',
      'obOrderAttempted',
      'obDocSigned',
      'obPaymentDone',
      'obOrderApproved',
      'obOrderRejected',
    ],
  },
};
