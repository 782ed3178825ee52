/** In the browser, prompts are rendered outside the React tree: see renderPrompt.web.ts. */
export const PromptHost = () => null;
