import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/utils/createEmitter';
import type { SystemPrompt } from './promptTypes';

export interface OpenPrompt extends SystemPrompt {
  answer(choice: string | undefined): void;
}

let prompts: readonly OpenPrompt[] = [];
const changes = createEmitter<void>();

/** Shows the prompt in `PromptHost`. Returns a function that removes it. */
export function renderPrompt(prompt: SystemPrompt, answer: OpenPrompt['answer']): () => void {
  const opened = { ...prompt, answer };
  prompts = [...prompts, opened];
  changes.emit();
  return () => {
    prompts = prompts.filter((other) => other !== opened);
    changes.emit();
  };
}

export const useTopPrompt = (): OpenPrompt | undefined =>
  useSyncExternalStore(changes.subscribe, () => prompts.at(-1));
