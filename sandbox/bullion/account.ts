import type { BullionKycStatus } from '@/api/bullionRecords';
import { isApproved, kycOf } from '../kyc/record';
import type { Person } from '../people';
import { stateFor } from '../state';
import { historyOf } from './history';
import { debitsOf, type Sip } from './sips';
import type { Trade } from './trades';

export interface Account {
  isRegistered: boolean;
  /** Oldest first, including quotes that were never confirmed. */
  trades: Trade[];
  sips: Sip[];
}

const storedAccountOf = stateFor((person: Person): Account => {
  const history = historyOf(person);
  return { isRegistered: history !== undefined, trades: [], sips: [], ...history };
});

/** A user's account, after applying any SIP debits that have fallen due. */
export function accountOf(person: Person): Account {
  const account = storedAccountOf(person);
  const debits = account.sips.flatMap((sip) => debitsOf(sip));
  if (debits.length > 0) {
    account.trades.push(...debits);
    account.trades.sort((a, b) => a.at - b.at);
  }
  return account;
}

/** Staff get features that are not released yet. */
const isStaff = ({ email }: Person) => email.endsWith('@parvelmoney.example');

export function accountStatusOf(person: Person): Required<BullionKycStatus> {
  const isValidated = isApproved(person);
  return {
    is_registered: accountOf(person).isRegistered,
    is_validated: isValidated,
    // Small amounts need no KYC, but a rejected KYC blocks trading.
    is_active: isValidated || kycOf(person).rejectRemarks.length === 0,
    // Non-resident accounts don't support mandates.
    is_subscription_enabled: person.residence === 'resident',
    is_physical_redemption_enabled: isStaff(person),
  };
}
