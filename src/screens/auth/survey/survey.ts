import { listOf, recordOf } from '@/utils/readers';

export interface Answer {
  val: string;
  /** Told to analytics when a page is sent with this answer chosen. */
  eventName: string;
  checked: boolean;
}

export interface Question {
  /** The server's own, sent back as it came. */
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

/** The pages in remote configuration. A question without answers would let nobody pass: it is left out. */
export function readPages(configured: unknown): Page[] {
  return listOf(configured).map((page) =>
    listOf(page)
      .map(readQuestion)
      .filter(({ answers }) => answers.length > 0),
  );
}

/** The question after a press on one of its answers. A second press takes the choice back. */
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

/** Only a page's first question can tell that somebody is looking for a loan. */
export function needsLoan([question]: Page): boolean {
  return question !== undefined && chosenIn(question)[0]?.val.toLowerCase() === 'i need a loan';
}

/** What the server is sent for a question. */
export const feedbackOn = (question: Question) => ({
  qId: question.qId,
  feedback: {
    npsFeedback: chosenIn(question).map(({ val }) => val),
    status: 'submitted',
    surveyDate: Date.now(),
  },
});
