/** Browsers draw prompts outside the React tree: see drawPrompt.web.ts. */
export const PromptHost = () => null;
