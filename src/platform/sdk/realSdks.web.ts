/** The vendors' SDKs are for phones only. */
export const realSdks = {};
