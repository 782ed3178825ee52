import { reviewRequests } from '@/api/reviewRequests';
import { requestStoreReview as openStoreReview } from '@/platform/storeReview';
import { AnalyticsService } from './AnalyticsService';

/** Whether a review is due, and what to ask then. */
export type InAppReviewResult =
  { showNps: false } | { showNps: true; qId: string; question: string };

/** In-app and app store rating prompts. */
export const RatingService = {
  ...reviewRequests,

  /** Rejects with `false` on any error. */
  async requestInAppReview(): Promise<InAppReviewResult> {
    try {
      const { data: status } = await RatingService.getReviewStatus();
      if (status.data?.showNps !== true) return { showNps: false };
      const { data: questions } = await RatingService.getReviewQuestion();
      const { qId = '', question = '' } = questions.data?.[0] ?? {};
      return { showNps: true, qId, question };
    } catch {
      return Promise.reject(false);
    }
  },

  /** Never throws. The OS decides whether the prompt is shown. */
  async requestStoreReview(): Promise<void> {
    try {
      const hasFlowFinishedSuccessfully = await openStoreReview();
      AnalyticsService.logEvent({
        eventName: 'INVOKE_RATING_POPUP_SUCCESS',
        eventData: { hasFlowFinishedSuccessfully },
      });
    } catch (error) {
      AnalyticsService.logEvent({
        eventName: 'INVOKE_RATING_POPUP_ERROR',
        eventData: { error: String(error) }, // an Error would be serialized as "{}"
      });
    }
  },
};
