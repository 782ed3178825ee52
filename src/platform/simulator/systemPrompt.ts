import { ignoreSecondTap } from '../views/PressShield';
import { addDeviceControls } from './deviceControls';
import type { SystemPrompt } from './promptTypes';
import { renderPrompt } from './renderPrompt';

interface OpenPrompt {
  answer(choice: string | undefined): void;
}

const openPrompts: OpenPrompt[] = [];
addDeviceControls({
  /** Without a choice the topmost prompt is dismissed. */
  answerPrompt: (choice?: string) => openPrompts.at(-1)?.answer(choice),
});

/**
 * Shows a simulated system dialog above the app. Resolves to undefined when it is dismissed.
 *
 * Load this with `import()`, so that the prompt's code isn't downloaded at the start.
 */
export function showSystemPrompt(prompt: SystemPrompt): Promise<string | undefined> {
  return new Promise((resolve) => {
    const shown: OpenPrompt = {
      answer(choice) {
        if (!openPrompts.includes(shown)) return; // a double tap
        openPrompts.splice(openPrompts.indexOf(shown), 1);
        close();
        ignoreSecondTap();
        resolve(choice);
      },
    };
    openPrompts.push(shown);
    const close = renderPrompt(prompt, shown.answer);
  });
}
