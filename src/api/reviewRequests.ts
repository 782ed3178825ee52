import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { flag, list, record, text } from '@/utils/schema';

const reviewQuestionSchema = record({ qId: text, question: text });

export interface Review {
  /** What the user wrote. */
  review: string;
  /** 1 to 5 stars. */
  ratings: number;
  questionId: string;
  productType?: string;
}

const get = (path: string) => apiClient.get(`${ZEF_ENDPOINT}nps/${path}?phase=review`);

export const reviewRequests = {
  getReviewStatus: () => get('npsDetails').then(parseData(record({ showNps: flag }))),

  getReviewQuestion: () => get('questions').then(parseData(list(reviewQuestionSchema))),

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
};
