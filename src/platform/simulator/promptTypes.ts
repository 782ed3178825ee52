export interface SystemPrompt {
  title: string;
  message?: string;
  sign?: 'fingerprint';
  /** The last one refuses. */
  choices: readonly string[];
}
