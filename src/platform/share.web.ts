import { copyText } from './clipboard';
import type { SharedText } from './share';

async function share({ title, message }: SharedText): Promise<void> {
  // Many desktop browsers have no Web Share API.
  if (navigator.share) return navigator.share({ title, text: message });
  const { showSystemPrompt } = await import('./simulator/systemPrompt');
  const choice = await showSystemPrompt({ title, message, choices: ['Copy', 'Close'] });
  if (choice === 'Copy') await copyText(message);
}

export function shareText(text: SharedText): void {
  share(text).catch(() => {});
}
