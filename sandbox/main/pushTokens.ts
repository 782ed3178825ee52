import { createRouter } from '../router';
import { currentUser } from '../signIn';

/**
 * Push token registration. Stores nothing: the app writes the token to the realtime database
 * itself.
 */
export const pushTokens = createRouter().post('/readInbox/saveFcmToken', async (context) => {
  const { email, userId } = await currentUser(context);
  const { fcmToken } = await context.req.json<{ fcmToken?: string }>();
  if (!fcmToken) return context.json({ success: false, message: 'fcmToken is missing' });
  return context.json({ success: true, result: { email, userId } });
});
