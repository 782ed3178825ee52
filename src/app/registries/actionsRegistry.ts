export {
  clearNotifications,
  handlePushNotification,
  hideNotification,
  loadNotificationsFromStorage,
  markAsRead,
  showNotification,
} from '@/store/pushNotifications';
