/** UPI only accepts amounts below this, in rupees. */
export const UPI_LIMIT = 100_000;
