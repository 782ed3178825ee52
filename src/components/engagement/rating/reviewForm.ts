export interface ReviewForm {
  /** The number of stars; 0 until the user rates. */
  ratings: number;
  comment: string;
}

/** Satisfied users are sent to the app store; the others are asked for a comment. */
export const isSatisfied = (ratings: number): boolean => ratings > 3;

export const asksForComment = (ratings: number): boolean => ratings > 0 && !isSatisfied(ratings);

/** Clears the comment when the rating changes between satisfied and unsatisfied. */
export function rate({ ratings: before, comment }: ReviewForm, ratings: number): ReviewForm {
  return { ratings, comment: isSatisfied(before) === isSatisfied(ratings) ? comment : '' };
}

export const canSubmit = ({ ratings, comment }: ReviewForm): boolean =>
  isSatisfied(ratings) || comment.trim() !== '';
