import type { AssetRecord } from '@/api/bondRecords';
import type { Buyer } from '../investor';

/** What is bought, and by whom. */
export interface Purchase {
  asset: AssetRecord;
  buyer: Buyer;
}
