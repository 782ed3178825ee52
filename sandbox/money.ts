export const roundToPaise = (rupees: number): number => Math.round(rupees * 100) / 100;

/** Formats an amount for display: "₹1,20,000". */
export const rupees = (amount: number): string =>
  `₹${amount.toLocaleString('en-IN', { maximumFractionDigits: 2 })}`;
