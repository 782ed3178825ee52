/** The first four letters of each bank's IFSC codes. */
const BANKS: Record<string, string> = {
  SAHB: 'Sahyadri Bank',
  ARVL: 'Aravalli Bank',
  NLGR: 'Nilgiri Bank',
  KNKC: 'Konkan Coast Bank',
};

const BRANCHES = [
  'Fort, Mumbai',
  'Koramangala, Bengaluru',
  'Connaught Place, New Delhi',
  'T Nagar, Chennai',
  'Salt Lake, Kolkata',
  'Banjara Hills, Hyderabad',
  'Andheri West, Mumbai',
  'Kothrud, Pune',
];

/** Banks and brokers that keep demat accounts. */
const PARTICIPANTS = [
  'Tidewater Broking',
  'Sahyadri Bank',
  'Zenbridge Securities',
  'Nilgiri Bank',
  'Peepal Wealth Services',
];

/** Always the same entry for the same code. */
function pick(entries: readonly string[], code: string): string {
  const sum = [...code].reduce((total, character) => total + character.charCodeAt(0), 0);
  return entries[sum % entries.length] ?? '';
}

/** The branch with this IFSC code. Codes of banks that don't exist here have one, too. */
export function findBranch(ifsc = '') {
  if (!/^[A-Z]{4}0[A-Z0-9]{6}$/.test(ifsc)) return undefined;
  const letters = ifsc.slice(0, 4);
  return {
    bankName: BANKS[letters] ?? pick(Object.values(BANKS), letters),
    branchName: pick(BRANCHES, ifsc.slice(5)),
  };
}

/** Who keeps the demat accounts whose numbers begin with these 8 characters. */
export const findParticipant = (dpId = ''): string | undefined =>
  /^(IN\d{6}|1[1-3]\d{6})$/.test(dpId) ? pick(PARTICIPANTS, dpId) : undefined;
