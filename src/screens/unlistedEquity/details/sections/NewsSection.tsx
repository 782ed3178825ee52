import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

interface Props {
  blogs: UnlistedEquityAsset['blogs'];
  loading: boolean;
}

export function NewsSection(_props: Props) {
  return null;
}
