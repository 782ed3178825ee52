import type { BullionKycStatus } from '@/api/bullionRecords';
import { isApproved, kycOf } from '../kyc/record';
import type { Person } from '../people';
import { stateFor } from '../state';
import { historyOf } from './history';
import { debitsOf, type Sip } from './sips';
import type { Trade } from './trades';

export interface Account {
  isRegistered: boolean;
  /** Oldest first, quotes that nobody took included. */
  trades: Trade[];
  sips: Sip[];
}

const kept = stateFor((person: Person): Account => {
  const history = historyOf(person);
  return { isRegistered: history !== undefined, trades: [], sips: [], ...history };
});

/** Somebody's account, with the SIP debits of today. */
export function accountOf(person: Person): Account {
  const account = kept(person);
  const debits = account.sips.flatMap((sip) => debitsOf(sip));
  if (debits.length > 0) {
    account.trades.push(...debits);
    account.trades.sort((one, other) => one.at - other.at);
  }
  return account;
}

/** Whoever works here may try what others can't do yet. */
const isStaff = ({ email }: Person) => email.endsWith('@parvelmoney.example');

export function standingOf(person: Person): Required<BullionKycStatus> {
  const isValidated = isApproved(person);
  return {
    is_registered: accountOf(person).isRegistered,
    is_validated: isValidated,
    // Small amounts need no KYC, but a rejected one bars them.
    is_active: isValidated || kycOf(person).rejectRemarks.length === 0,
    // Accounts of non-residents take no mandates.
    is_subscription_enabled: person.residence === 'resident',
    is_physical_redemption_enabled: isStaff(person),
  };
}
