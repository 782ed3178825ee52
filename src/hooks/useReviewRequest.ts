import { useState } from 'react';
import { RatingService } from '@/services/RatingService';

/** Shows the rating prompt if the server says one is due. */
export function useReviewRequest() {
  /** Set while the prompt is shown. */
  const [questionId, setQuestionId] = useState<string>();

  const requestReview = () => {
    RatingService.requestInAppReview().then(
      (review) => review.showNps && setQuestionId(review.qId),
      () => {}, // retried after the next purchase
    );
  };
  const rating = {
    questionId: questionId ?? '',
    showRating: questionId !== undefined,
    setShowRating: (isShown: boolean) => isShown || setQuestionId(undefined),
  };
  return { requestReview, rating };
}
