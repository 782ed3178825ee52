export { BullionsService } from '@/api/BullionsService';
export { USStocksService } from '@/api/USStocksService';
export { CashfreeService } from '@/services/CashfreeService';
