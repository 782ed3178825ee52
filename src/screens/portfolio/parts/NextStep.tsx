import type { TabName } from '@/constants/tabNames';
import { useAppSelector } from '@/store/store';
import { selectNextStep } from '@/store/userKYC/userKYC';
import { getStateCard } from '../invitations/getStateCard';
import { Offers } from './Offers';

/** For a user who has nothing to show yet. */
export function NextStep({ setActiveTab }: { setActiveTab(segment: TabName): void }) {
  const userState = useAppSelector(selectNextStep);
  return (
    <>
      <Offers />
      {getStateCard(userState, setActiveTab)}
    </>
  );
}
