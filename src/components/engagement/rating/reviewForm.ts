export interface ReviewForm {
  /** Stars; none at first. */
  ratings: number;
  comment: string;
}

/** Who is satisfied is sent to the store. Who isn't says here what is wrong. */
export const isSatisfied = (ratings: number): boolean => ratings > 3;

export const asksForComment = (ratings: number): boolean => ratings > 0 && !isSatisfied(ratings);

/** A complaint doesn't outlive the low rating that it was about. */
export function rate({ ratings: before, comment }: ReviewForm, ratings: number): ReviewForm {
  return { ratings, comment: isSatisfied(before) === isSatisfied(ratings) ? comment : '' };
}

export const canSubmit = ({ ratings, comment }: ReviewForm): boolean =>
  isSatisfied(ratings) || comment.trim() !== '';
