export type AnswerVariant = 'bold' | 'underlined' | 'primary' | 'blue' | 'red';

/** A styled span of an answer. With a `url` it is a link. */
export interface StyledRun {
  text: string;
  variant: AnswerVariant;
  url?: string;
}

export type AnswerRun = string | StyledRun;

export interface RichAnswer {
  color?: 'gray' | 'secondary';
  runs: readonly AnswerRun[];
}

/** Where a tap on the answer leads. */
type Redirect =
  { redirect: true; segment: 'portfolio' | 'refer' } | { redirect?: false; segment?: undefined };

export type Reply = Redirect & {
  answer: string | RichAnswer;
  /** The plain-text version of a rich answer. */
  answer1?: string;
};

export type FaqEntry = Reply & {
  question: string;
  id?: string | number;
};

/** A section: its title, and its questions in order. */
export interface FaqGroup {
  id: string;
  question: string;
  answer: readonly FaqEntry[];
}

/** The questions by the title of their section; sections show in the order of the keys. */
export type FaqSections = Readonly<Record<string, readonly FaqEntry[]>>;
