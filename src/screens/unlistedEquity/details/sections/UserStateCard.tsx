import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import type { UserStateName } from '@/constants/userStates';

interface Props {
  type: string;
  loading: boolean;
  currentUserState: UserStateName | '';
  assetDetails?: UnlistedEquityAsset;
  callback(state: UserStateName | ''): void;
}

export function UserStateCard(_props: Props) {
  return null;
}
