import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { forProduct } from '@/http/productHost';
import { type Infer, list, record, text } from '@/utils/schema';
import { acceptAnyBody } from './acceptAnyBody';

export interface IpoBidRequest {
  /** Of the issue. */
  ISIN: string;
  /** The series bid for, by their own ISINs. */
  series: { ISIN: string; units: number }[];
  /** Only applications that are paid by UPI have one. */
  upiId?: string;
}

/** How the server took a bid. Only the first series counts. */
export const ipoBidSchema = record({
  series: list(
    record({
      /** "failed", "rejected" and "cancelled" mean that the bid was not placed. */
      status: text,
      bidStatus: record({ message: text }),
      /** "prebook": it waits until the issue or the market opens. */
      orderType: text,
      applicationNo: text,
      /** "online": paid by UPI. */
      applicationType: text,
    }),
  ),
});
export type IpoBidRecord = Infer<typeof ipoBidSchema>;

const ask = (path: string, body: object, options?: typeof NO_TIMEOUT) =>
  apiClient
    .post(`${ZEF_ENDPOINT}zefbonds/pg/ipo/${path}`, body, {
      headers: forProduct(),
      ...options,
    })
    .then(parseEnvelope);

/** Bids for public issues of debentures. */
export const NcdIpoService = {
  placeBid: ({ data }: { data: IpoBidRequest }) =>
    ask('bid', data, NO_TIMEOUT).then(parseData(list(ipoBidSchema))),
  cancelBid: ({ orderId }: { orderId: string }) => ask('cancelApplication', { orderId }),
  getBidStatus: ({ orderId }: { orderId: string }) =>
    ask('status', { orderId }).catch(acceptAnyBody),
  confirmBid: ({ data }: { data: object }) => ask('confirmBids', data, NO_TIMEOUT),
};
