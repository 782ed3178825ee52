import type { TabName } from '@/constants/tabNames';
import { Invitation } from './Invitation';

export const DepositInvitation = ({ setActiveTab }: { setActiveTab(segment: TabName): void }) => (
  <Invitation
    image="Empty-FD-Portfolio.webp"
    title="Earn excellent returns on fixed deposits"
    text="No bank account needed!"
    label="Start Exploring"
    onPress={() => setActiveTab('fd')}
  />
);
