import { useState } from 'react';
import { RatingService } from '@/services/RatingService';

/** Asks how the user likes the app, if the server finds that it's time. */
export function useReviewRequest() {
  /** Of the question that is on show. */
  const [questionId, setQuestionId] = useState<string>();

  const requestReview = () => {
    RatingService.requestInAppReview().then(
      (review) => review.showNps && setQuestionId(review.qId),
      () => {}, // another purchase will ask again
    );
  };
  const rating = {
    questionId: questionId ?? '',
    showRating: questionId !== undefined,
    setShowRating: (isShown: boolean) => isShown || setQuestionId(undefined),
  };
  return { requestReview, rating };
}
