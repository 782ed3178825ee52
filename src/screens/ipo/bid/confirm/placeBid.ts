import type { IpoSeries } from '@/api/bondRecords';
import { type IpoBidRecord, type IpoBidRequest, NcdIpoService } from '@/api/NcdIpoService';
import type { ApiResponse } from '@/http/apiClient';
import { errorMessage, isTurnedDown, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { isOnline } from '../../series';

export type BidOutcome =
  | { kind: 'placed'; record?: IpoBidRecord }
  | { kind: 'failed'; message: string }
  /** The server may have taken the bid without our hearing of it. */
  | { kind: 'unknown' };

const NOT_PLACED = 'Something went wrong, unable to place a bid';
const FAILED_STATUSES = ['failed', 'rejected', 'cancelled'];

export function bidRequest(
  issueIsin: string | undefined,
  series: readonly IpoSeries[],
  upiId: string,
): IpoBidRequest {
  return {
    ISIN: issueIsin ?? '',
    series: series.flatMap(({ ISIN, unit }) => (unit ? { ISIN, units: unit } : [])),
    ...(isOnline(series) && { upiId }),
  };
}

export function readBidResponse(body: ApiResponse<IpoBidRecord[]>): BidOutcome {
  if (!body.success) {
    const message = serverMessage(body);
    // An empty body neither confirms nor refuses.
    if (body.success === undefined && !message) return { kind: 'unknown' };
    return { kind: 'failed', message: message ?? NOT_PLACED };
  }
  const record = body.data?.[0];
  const { status = '', bidStatus } = record?.series?.[0] ?? {};
  return FAILED_STATUSES.includes(status)
    ? { kind: 'failed', message: (bidStatus?.message || NOT_PLACED).toLowerCase() }
    : { kind: 'placed', record };
}

export const readBidError = (error: unknown): BidOutcome =>
  isTurnedDown(error)
    ? { kind: 'failed', message: errorMessage(error, NOT_PLACED) }
    : { kind: 'unknown' };

/** Never rejects. */
export async function placeBid(data: IpoBidRequest): Promise<BidOutcome> {
  try {
    return readBidResponse((await NcdIpoService.placeBid({ data })).data);
  } catch (error) {
    logFailure('Place Bid (Error):', error);
    return readBidError(error);
  }
}
