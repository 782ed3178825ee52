export { BullionsSlice } from '@/store/bullions/bullions';
export { PushNotificationSlice } from '@/store/pushNotifications';
export { USStocksSlice } from '@/store/usStocks';
