import { useSyncExternalStore } from 'react';
import { listeners } from './listeners';
import type { SystemPrompt } from './systemPrompt';

export interface OpenPrompt extends SystemPrompt {
  answer(choice: string | undefined): void;
}

let prompts: readonly OpenPrompt[] = [];
const changes = listeners<void>();

/** Hands the prompt to `PromptHost`. Returns the function that removes it again. */
export function drawPrompt(prompt: SystemPrompt, answer: OpenPrompt['answer']): () => void {
  const opened = { ...prompt, answer };
  prompts = [...prompts, opened];
  changes.tell();
  return () => {
    prompts = prompts.filter((other) => other !== opened);
    changes.tell();
  };
}

export const useTopPrompt = (): OpenPrompt | undefined =>
  useSyncExternalStore(changes.add, () => prompts.at(-1));
