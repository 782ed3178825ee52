import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { productHeader } from '@/http/productHost';
import { type Infer, list, record, text } from '@/utils/schema';
import { acceptAnyBody } from './acceptAnyBody';

export interface IpoBidRequest {
  /** The ISIN of the issue. */
  ISIN: string;
  /** The series to bid for, each with its own ISIN. */
  series: { ISIN: string; units: number }[];
  /** Only for applications paid by UPI. */
  upiId?: string;
}

/** The result of a bid. Only the first series is read. */
export const ipoBidSchema = record({
  series: list(
    record({
      /** "failed", "rejected" and "cancelled" mean that the bid was not placed. */
      status: text,
      bidStatus: record({ message: text }),
      /** "prebook": queued until the issue or the market opens. */
      orderType: text,
      applicationNo: text,
      /** "online": paid by UPI. */
      applicationType: text,
    }),
  ),
});
export type IpoBidRecord = Infer<typeof ipoBidSchema>;

const post = (path: string, body: object, options?: typeof NO_TIMEOUT) =>
  apiClient
    .post(`${ZEF_ENDPOINT}zefbonds/pg/ipo/${path}`, body, {
      headers: productHeader(),
      ...options,
    })
    .then(parseEnvelope);

/** Bids for public issues of debentures. */
export const NcdIpoService = {
  placeBid: ({ data }: { data: IpoBidRequest }) =>
    post('bid', data, NO_TIMEOUT).then(parseData(list(ipoBidSchema))),
  cancelBid: ({ orderId }: { orderId: string }) =>
    post('cancelApplication', { orderId }, NO_TIMEOUT),
  getBidStatus: ({ orderId }: { orderId: string }) =>
    post('status', { orderId }).catch(acceptAnyBody),
  confirmBid: ({ data }: { data: object }) => post('confirmBids', data, NO_TIMEOUT),
};
