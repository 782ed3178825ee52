import type { FdTransaction } from '@/api/FdService';
import { FdRecentTransactions } from '@/components/fd/FdRecentTransactions';
import { Case } from '../Case';

const BOOKED: FdTransaction = {
  orderId: '69ae9618c2f47b0d5e83a1f4',
  displayName: 'Uttarkashi Small Finance Bank',
  createdAt: '2026-03-09T09:42:00Z',
  type: 'fixedDeposit',
  amount: 125000,
  tenureParsed: { years: 2, months: 6 },
  status: 'success',
};

export default function Deposits() {
  return (
    <>
      <Case name="FdRecentTransactions">
        <FdRecentTransactions
          transactions={[BOOKED, { status: 'pending', createdAt: '2026-01-02' }]}
        />
      </Case>
      <Case name="FdRecentTransactions, loading">
        <FdRecentTransactions transactions={[BOOKED]} loading />
      </Case>
    </>
  );
}
