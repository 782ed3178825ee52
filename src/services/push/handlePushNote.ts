import { showAlert } from '@/platform/alert';
import { canOpenUrl } from '@/platform/links';
import { branch } from '@/platform/sdk/branch';
import type { PushMessage } from '@/platform/sdk/cloudMessaging';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { whenAccessible } from '../session/access';

/** Extracts the deep link from the JSON actions of an Airship message. */
function parseActionLink(actions = '{}'): string {
  try {
    return JSON.parse(actions)?.['^d'] ?? '';
  } catch (error) {
    logError('Failed to parse Urban Airship actions:', error);
    return '';
  }
}

async function open(link: string): Promise<void> {
  try {
    await canOpenUrl(link);
    await branch.openUrl(link);
  } catch (error) {
    logError('Opening the link of a push (Error):', error);
  }
}

function show(title: string, body: string, link: string): void {
  try {
    const buttons = [
      { text: 'Cancel', style: 'cancel' as const },
      { text: 'Check Now', onPress: () => void open(link) },
    ];
    showAlert(title, body, link ? buttons : undefined, { cancelable: false });
  } catch (error) {
    logError('ex', error);
    showToast('error', 'Invalid URL');
  }
}

let lastId: string | undefined;

/** Shows a plain foreground push as an alert, as soon as the user has access. */
export function handlePushNote({ message }: { message: PushMessage }): void {
  const { messageId, data = {}, notification = {} } = message;
  // On Android, a push from either provider reaches the listeners of both.
  if (messageId && messageId === lastId) return;
  lastId = messageId;

  const title = notification.title || data['com.urbanairship.title'] || '';
  const body = notification.body || data['com.urbanairship.push.ALERT'] || '';
  if (!title && !body) return;

  const link = data.url || parseActionLink(data['com.urbanairship.actions']);
  whenAccessible(() => show(title, body, link));
}
