import { isSandbox } from '@/settings/build';

export async function requestStoreReview(): Promise<boolean> {
  if (!isSandbox) throw new Error('A browser has no store to review the app in.');
  const { showSystemPrompt } = await import('./simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: 'Enjoying the app?',
    message: 'Tap a star to rate it in the store.',
    choices: ['★★★★★', 'Not now'],
  });
  return choice !== undefined;
}
