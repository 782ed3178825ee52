import type { OfferConfig } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';
import type { UserStateName } from '@/constants/userStates';

interface Props {
  loading: boolean;
  currentUserState: UserStateName | '';
  thirdPartyData?: ThirdPartyData;
  appConf?: OfferConfig;
  callback(state: UserStateName | ''): void;
}

export function UserStateCard(_: Props) {
  return null;
}
