import { addDeviceControls } from './deviceControls';
import { drawPrompt } from './drawPrompt';
import type { SystemPrompt } from './promptTypes';

interface OpenPrompt {
  answer(choice: string | undefined): void;
}

const open: OpenPrompt[] = [];
addDeviceControls({
  /** Without a choice the topmost prompt is dismissed. */
  answerPrompt: (choice?: string) => open.at(-1)?.answer(choice),
});

/**
 * Asks as the phone itself would, over everything the app shows. Undefined when dismissed.
 *
 * Load it by `import()` everywhere: what a static import shares comes with the second screen only, and
 * the lock asks before the first.
 */
export function showSystemPrompt(prompt: SystemPrompt): Promise<string | undefined> {
  return new Promise((resolve) => {
    const shown: OpenPrompt = {
      answer(choice) {
        if (!open.includes(shown)) return; // a double tap
        open.splice(open.indexOf(shown), 1);
        close();
        resolve(choice);
      },
    };
    open.push(shown);
    const close = drawPrompt(prompt, shown.answer);
  });
}
