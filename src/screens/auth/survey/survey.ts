import { listOf, recordOf } from '@/utils/readers';

export interface Answer {
  val: string;
  /** Logged to analytics when the page is submitted with this answer selected. */
  eventName: string;
  checked: boolean;
}

export interface Question {
  /** Opaque id, sent back unchanged. */
  qId: unknown;
  question: string;
  /** Whether several answers may be chosen. */
  multiselect: boolean;
  answers: Answer[];
}

export type Page = Question[];

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

function readAnswer(value: unknown): Answer {
  const { val, eventName, checked } = recordOf(value);
  return { val: textOf(val), eventName: textOf(eventName), checked: checked === true };
}

function readQuestion(value: unknown): Question {
  const { qId, question, multiselect, answers } = recordOf(value);
  return {
    qId,
    question: textOf(question),
    multiselect: multiselect === true,
    answers: listOf(answers)
      .map(readAnswer)
      .filter(({ val }) => val !== ''),
  };
}

/**
 * Parses the pages from remote config. Questions without answers are dropped, as they would block
 * the survey.
 */
export function readPages(configured: unknown): Page[] {
  return listOf(configured).map((page) =>
    listOf(page)
      .map(readQuestion)
      .filter(({ answers }) => answers.length > 0),
  );
}

/** Toggles an answer. In a single-select question this also clears the others. */
export function choose(question: Question, val: string): Question {
  const answers = question.answers.map((answer) => {
    if (answer.val === val) return { ...answer, checked: !answer.checked };
    return question.multiselect ? answer : { ...answer, checked: false };
  });
  return { ...question, answers };
}

const chosenIn = ({ answers }: Question) => answers.filter(({ checked }) => checked);

export const isAnswered = (page: Page) => page.every((question) => chosenIn(question).length > 0);

export const eventsOf = (page: Page) =>
  page
    .flatMap(chosenIn)
    .map(({ eventName }) => eventName)
    .filter((name) => name !== '');

/** Only the first question of a page is checked for the loan answer. */
export function needsLoan([question]: Page): boolean {
  return question !== undefined && chosenIn(question)[0]?.val.toLowerCase() === 'i need a loan';
}

/** The request body for one question. */
export const feedbackBody = (question: Question) => ({
  qId: question.qId,
  feedback: {
    npsFeedback: chosenIn(question).map(({ val }) => val),
    status: 'submitted',
    surveyDate: Date.now(),
  },
});
