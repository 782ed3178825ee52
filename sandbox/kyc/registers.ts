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

/** Depository participants: banks and brokers that hold demat accounts. */
const PARTICIPANTS = [
  'Tidewater Broking',
  'Sahyadri Bank',
  'Zenbridge Securities',
  'Nilgiri Bank',
  'Peepal Wealth Services',
];

/** Picks an entry deterministically from a code. */
function pick(entries: readonly string[], code: string): string {
  const sum = [...code].reduce((total, character) => total + character.charCodeAt(0), 0);
  return entries[sum % entries.length] ?? '';
}

/** Returns a branch for any well-formed IFSC code, even of an unlisted bank. */
export function findBranch(ifsc = '') {
  if (!/^[A-Z]{4}0[A-Z0-9]{6}$/.test(ifsc)) return undefined;
  const letters = ifsc.slice(0, 4);
  return {
    bankName: BANKS[letters] ?? pick(Object.values(BANKS), letters),
    branchName: pick(BRANCHES, ifsc.slice(5)),
  };
}

/** The depository participant for a DP id (the first 8 characters of a demat number). */
export const findParticipant = (dpId = ''): string | undefined =>
  /^(IN\d{6}|1[1-3]\d{6})$/.test(dpId) ? pick(PARTICIPANTS, dpId) : undefined;
