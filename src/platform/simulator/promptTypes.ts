export interface SystemPrompt {
  title: string;
  message?: string;
  icon?: 'fingerprint';
  /** The last choice is the one that cancels. */
  choices: readonly string[];
}
