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

const ask = (path: string) => apiClient.get(`${ZEF_ENDPOINT}nps/${path}?phase=review`);

/** Asks users how they like the app: here, and in the store. */
export const RatingService = {
  getReviewStatus: () => ask('npsDetails').then(parseData(record({ showNps: flag }))),

  getReviewQuestion: () => ask('questions').then(parseData(list(reviewQuestionSchema))),

  /** Fails with the value false, whatever went wrong. */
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

  /** Never fails: whether the store asks is up to the phone. */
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
        eventData: { error: String(error) }, // a failure itself would arrive as "{}"
      });
    }
  },
};
