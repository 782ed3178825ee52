/** Follows "You can login to" and the address of the web site. */
export const HOW_TO_INVEST =
  'using your mobile number and email ID. Complete your KYC on the platform, and you are eligible to invest.\n\n' +
  'Step 1: Once the issue is live, choose the amount that you want to invest.\n' +
  'Step 2: Review and sign the documents.\n' +
  'Step 3: Make the payment. Your investment shows in your demat account within 3 working days.';
