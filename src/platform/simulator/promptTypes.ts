export interface SystemPrompt {
  title: string;
  message?: string;
  sign?: 'fingerprint';
  /** The last choice is the one that cancels. */
  choices: readonly string[];
}
