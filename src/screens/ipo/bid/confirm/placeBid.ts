import type { AssetRecord, IpoSeries, TransactionRecord } from '@/api/bondRecords';
import { type IpoBidRecord, type IpoBidRequest, NcdIpoService } from '@/api/NcdIpoService';
import { getTransactions } from '@/components/bonds/assetRequests';
import type { ApiResponse } from '@/http/apiClient';
import { errorMessage, isTurnedDown, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import type { Entry } from '@/services/journal/entries';
import { takesTooLong } from '@/utils/takesTooLong';
import { isOnline } from '../../series';
import { type Bid, type BidResult, findBlockingBid } from './bid';
import { bids, bidsFor, learnFromList } from './bids';

const NOT_PLACED = 'Something went wrong, unable to place a bid';

const isRefused = ({ status = '' }: { status?: string }) =>
  ['failed', 'rejected', 'cancelled'].includes(status.toLowerCase());

/** The user is waiting for the bid itself. */
const MAX_LOADING_MS = 5000;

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

/** Returns nothing if the bid may have been placed, or not. */
export function readBidResponse(body: ApiResponse<IpoBidRecord[]>): BidResult | undefined {
  if (!body.success) {
    const reason = serverMessage(body);
    // An empty body neither confirms nor refuses.
    if (body.success === undefined && !reason) return undefined;
    return { kind: 'failed', reason: reason ?? NOT_PLACED };
  }
  const series = (body.data ?? []).flatMap((record) => record.series ?? []);
  const numbers = series.flatMap(({ applicationNo }) => applicationNo ?? []);
  const refused = series.filter(isRefused);
  const reason = (refused[0]?.bidStatus?.message || NOT_PLACED).toLowerCase();
  if (refused.length > 0 && refused.length === series.length) {
    return { kind: 'failed', reason, numbers };
  }
  // A series that is placed brings a mandate, whatever has become of the others.
  const placed = series.filter((each) => !isRefused(each));
  const refusal = `${refused.length} of ${series.length} series not placed: ${reason}`;
  return {
    kind: 'placed',
    response: { ...body.data?.[0], series: placed },
    refusal: refused.length > 0 ? refusal : undefined,
    numbers,
  };
}

export const readBidError = (error: unknown): BidResult | undefined =>
  isTurnedDown(error) ? { kind: 'failed', reason: errorMessage(error, NOT_PLACED) } : undefined;

async function loadBids(assetCode: string): Promise<readonly TransactionRecord[] | undefined> {
  const request = getTransactions(assetCode).catch(() => undefined);
  return (await takesTooLong(request, MAX_LOADING_MS)) ? undefined : request;
}

/**
 * Writes a bid down before it is sent. Resolves with nothing if it must not be: the user has to know
 * about an earlier one first.
 */
export async function beginBid(
  { product: assetCode, displayName: issue = 'this issue' }: AssetRecord,
  { upiId }: IpoBidRequest,
  lastTransactions?: readonly TransactionRecord[],
): Promise<(Bid & Entry) | undefined> {
  const hasSignedOut = watchSignOut();
  // If the response is lost, the bid is recognised by not being among these.
  const earlier = (await loadBids(assetCode)) ?? lastTransactions;
  if (hasSignedOut()) return undefined;
  if (earlier) await learnFromList(assetCode, earlier);
  if (findBlockingBid(bidsFor(assetCode))) return undefined;

  const bid = await bids.begin({
    stage: 'placing',
    assetCode,
    issue,
    isOnline: upiId !== undefined,
    knownOrderIds: earlier?.flatMap(({ orderId }) => orderId ?? []),
  });
  if (bid) for (const { id } of bidsFor(assetCode)) await bids.receive(id, { type: 'replace' });
  return bid;
}

async function send(data: IpoBidRequest): Promise<BidResult | undefined> {
  try {
    return readBidResponse((await NcdIpoService.placeBid({ data })).data);
  } catch (error) {
    logFailure('Place Bid (Error):', error);
    return readBidError(error);
  }
}

/** Resolves when the result has been written down, or takes too long. Never rejects. */
export async function placeBid(id: string, request: IpoBidRequest): Promise<void> {
  const response = send(request).then((result) =>
    bids.receive(id, result ? { type: 'result', result } : { type: 'late' }),
  );
  if (await takesTooLong(response)) await bids.receive(id, { type: 'late' });
}
