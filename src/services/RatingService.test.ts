import { requestStoreReview } from '@/platform/storeReview';
import { startSandboxAs } from '@/testing/sandbox';
import { AnalyticsService } from './AnalyticsService';
import { RatingService } from './RatingService';

jest.mock('@/platform/storeReview');

const INVESTOR = '9000000003';

test('an investor is asked for a review only once', async () => {
  await startSandboxAs(INVESTOR);
  const result = await RatingService.requestInAppReview();
  expect(result).toEqual({
    showNps: true,
    qId: 'unlisted-review',
    question: expect.stringContaining('unlisted shares'),
  });
  await RatingService.submitReview({ questionId: 'unlisted-review', ratings: 4, review: '' });
  expect(await RatingService.requestInAppReview()).toEqual({ showNps: false });
});

test('does not fetch a question when no review is due', async () => {
  const { requests } = await startSandboxAs('9000000001');
  expect(await RatingService.requestInAppReview()).toEqual({ showNps: false });
  expect(requests).toHaveLength(1);
});

test('a review is still due without a question; a failed request rejects with false', async () => {
  const { control } = await startSandboxAs(INVESTOR);
  await control('next', { path: 'nps/questions', body: { data: [] } });
  const result = await RatingService.requestInAppReview();
  expect(result).toEqual({ showNps: true, qId: '', question: '' });
  await control('next', { path: 'nps/questions', status: 500 });
  await expect(RatingService.requestInAppReview()).rejects.toBe(false);
});

test('logs the result of the store prompt and never throws', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  jest.mocked(requestStoreReview).mockResolvedValueOnce(true);
  await RatingService.requestStoreReview();
  jest.mocked(requestStoreReview).mockRejectedValueOnce(new Error('no store'));
  await RatingService.requestStoreReview();
  expect(logEvent.mock.calls.flat()).toEqual([
    {
      eventName: 'INVOKE_RATING_POPUP_SUCCESS',
      eventData: { hasFlowFinishedSuccessfully: true },
    },
    { eventName: 'INVOKE_RATING_POPUP_ERROR', eventData: { error: 'Error: no store' } },
  ]);
});
