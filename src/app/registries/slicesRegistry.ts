export { PushNotificationSlice } from '@/store/pushNotifications';
