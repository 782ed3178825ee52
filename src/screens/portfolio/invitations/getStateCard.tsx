import type { ReactElement } from 'react';
import type { UserStateRecord } from '@/api/userRecords';
import {
  Abandon,
  DeematPending,
  GenericSignUp,
  type InvitationProps,
  KYCPending,
} from './invitations';
import { KYCCompleted } from './KYCCompleted';

/** The card that leads to the user's next step. */
export function getStateCard(
  userState: UserStateRecord,
  setActiveTab: InvitationProps['setActiveTab'],
): ReactElement {
  switch (userState.state) {
    case 'panTxt':
    case 'pan':
    case 'address':
    case 'bank':
      return <KYCPending />;
    case 'demat':
      return <DeematPending />;
    case 'kyc':
      return <KYCCompleted userState={userState} setActiveTab={setActiveTab} />;
    case 'intent':
      return <Abandon setActiveTab={setActiveTab} />;
    default:
      return <GenericSignUp setActiveTab={setActiveTab} />;
  }
}
