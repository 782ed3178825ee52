import { useNavigation } from '@react-navigation/native';
import type { TabName } from '@/constants/tabNames';
import { Invitation } from '../parts/Invitation';

export interface InvitationProps {
  /** Opens a tab of the home screen. */
  setActiveTab(segment: TabName): void;
}

export function GenericSignUp({ setActiveTab }: InvitationProps) {
  return (
    <Invitation
      image="Empty-Portfolio-overall.webp"
      title="Buy your first unlisted share!"
      text={'Get 0.25% off, plus an amazon voucher\nworth ₹200'}
      label="Start exploring"
      onPress={() => setActiveTab('unlistedEquities')}
    />
  );
}

export function KYCPending() {
  const navigation = useNavigation();
  return (
    <Invitation
      image="KYC_Pending.webp"
      title="Get investment-ready"
      text={'Complete your KYC in 3 minutes to start\ninvesting'}
      label="Complete KYC"
      onPress={() => navigation.navigate('Profile')}
    />
  );
}

export function DeematPending() {
  const navigation = useNavigation();
  return (
    <Invitation
      image="KYC_Pending.webp"
      title="You are 1 step away..."
      text="Complete your KYC to start investing"
      label="Complete KYC"
      onPress={() => navigation.navigate('Profile')}
    />
  );
}

/** For a purchase that was begun but not paid. */
export function Abandon({ setActiveTab }: InvitationProps) {
  return (
    <Invitation
      image="Empty-Portfolio-overall.webp"
      title="You are 1 step away..."
      text={'Complete this purchase to start your\njourney with unlisted stocks'}
      label="Start exploring"
      onPress={() => setActiveTab('unlistedEquities')}
    />
  );
}
