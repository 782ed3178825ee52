import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { requestStoreReview as openStoreReview } from '@/platform/storeReview';
import { listOf, recordOf } from '@/utils/readers';
import { AnalyticsService } from './AnalyticsService';

interface ReviewQuestion {
  qId?: string;
  question?: string;
}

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

const ask = <Data>(path: string) =>
  apiClient.get<ApiResponse<Data>>(`${ZEF_ENDPOINT}nps/${path}?phase=review`);

/** Asks users how they like the app: here, and in the store. */
export const RatingService = {
  getReviewStatus: () => ask<{ showNps?: boolean }>('npsDetails'),

  getReviewQuestion: () => ask<ReviewQuestion[]>('questions'),

  /** Fails with the value false, whatever went wrong. */
  async requestInAppReview(): Promise<InAppReviewResult> {
    try {
      const { data: status } = await RatingService.getReviewStatus();
      if (recordOf(status.data).showNps !== true) return { showNps: false };
      const { data: questions } = await RatingService.getReviewQuestion();
      const { qId = '', question = '' } = recordOf(listOf(questions.data)[0]);
      return { showNps: true, qId, question };
    } catch {
      return Promise.reject(false);
    }
  },

  submitReview: ({ review, ratings, questionId, productType = 'unlistedEquities' }: Review) =>
    apiClient.post<ApiResponse>(`${ZEF_ENDPOINT}nps/feedBack`, {
      phase: 'review',
      qId: questionId,
      status: 'submitted',
      product: productType,
      feedback: { review, npsFeedback: [ratings] },
    }),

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
