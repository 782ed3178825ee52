import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { requestStoreReview as openStoreReview } from '@/platform/storeReview';
import { flag, list, record, text } from '@/utils/schema';
import { AnalyticsService } from './AnalyticsService';

const reviewQuestionSchema = record({ qId: text, question: text });

export interface Review {
  /** What the user wrote. */
  review: string;
  /** 1 to 5 stars. */
  ratings: number;
  questionId: string;
  productType?: string;
}

/** Whether a review is due, and what to ask then. */
export type InAppReviewResult =
  { showNps: false } | { showNps: true; qId: string; question: string };

const get = (path: string) => apiClient.get(`${ZEF_ENDPOINT}nps/${path}?phase=review`);

/** In-app and app store rating prompts. */
export const RatingService = {
  getReviewStatus: () => get('npsDetails').then(parseData(record({ showNps: flag }))),

  getReviewQuestion: () => get('questions').then(parseData(list(reviewQuestionSchema))),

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

  submitReview: ({ review, ratings, questionId, productType = 'unlistedEquities' }: Review) =>
    apiClient
      .post(`${ZEF_ENDPOINT}nps/feedBack`, {
        phase: 'review',
        qId: questionId,
        status: 'submitted',
        product: productType,
        feedback: { review, npsFeedback: [ratings] },
      })
      .then(parseEnvelope),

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
