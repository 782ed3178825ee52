import { family } from '../family';
import { signOut } from '../signIn';

export const auth = family().post('/auth/logout', async (context) => {
  await signOut(context);
  return context.json({ success: true, message: 'Logged out' });
});
