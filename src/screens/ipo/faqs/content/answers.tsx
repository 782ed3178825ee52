/*
 * Helpers with which the content files build answers: styled runs, lists as plain text, and lists
 * of general FAQs with changes. In `reuse` a question missing from `changes` keeps its own answer,
 * null drops it, and any other value replaces it. The keys must equal the question text exactly,
 * since one that matches nothing has no effect.
 */
import type { ReactNode } from 'react';
import { FaqAnswer } from '@/components/common/faq/FaqAnswer';
import { ANSWER_STYLE, type AssetFaqEntry } from '@/components/common/faq/FaqSection';
import type { AnswerRun, FaqEntry, StyledRun } from '@/constants/faqs/types';

export const rich = (...runs: AnswerRun[]) => <FaqAnswer answer={{ runs }} style={ANSWER_STYLE} />;

export const bold = (text: string): StyledRun => ({ text, variant: 'bold' });

export const dashLines = (...lines: string[]) => lines.map((line) => `- ${line}`).join('\n');

/**
 * Character code 97 is "a", so the first line starts with "a. " and the third with "c. ". The
 * letters run out after 26 lines.
 */
export const letteredLines = (...lines: string[]) =>
  lines.map((line, index) => `${String.fromCharCode(97 + index)}. ${line}`).join('\n');

/** One "label: value" line for each fact. */
export const factLines = (facts: Record<string, string>, inBold: 'label' | 'value' = 'label') =>
  rich(
    ...Object.entries(facts).flatMap(([label, value], index) => [
      index === 0 ? '' : '\n',
      ...(inBold === 'label' ? [bold(label), `: ${value}`] : [`${label}: `, bold(value)]),
    ]),
  );

/** Takes over a list of the general FAQs. `changes` replaces answers by question; null drops one. */
export const reuse = (
  entries: readonly FaqEntry[],
  changes: Readonly<Record<string, ReactNode>> = {},
): AssetFaqEntry[] =>
  entries
    .filter(({ question }) => changes[question] !== null)
    .map(({ question, answer }) => ({
      question,
      answer: changes[question] ?? (typeof answer === 'string' ? answer : rich(...answer.runs)),
    }));
