import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { forProduct } from '@/http/productHost';

export interface IpoBidRequest {
  /** Of the issue. */
  ISIN: string;
  /** The series bid for, by their own ISINs. */
  series: { ISIN: string; units: number }[];
  /** Only applications that are paid by UPI have one. */
  upiId?: string;
}

/** How the server took a bid. Only the first series counts. */
export interface IpoBidRecord {
  series?: {
    /** "failed", "rejected" and "cancelled" mean that the bid was not placed. */
    status?: string;
    bidStatus?: { message?: string };
    /** "prebook": it waits until the issue or the market opens. */
    orderType?: string;
    applicationNo?: string;
    /** "online": paid by UPI. */
    applicationType?: string;
  }[];
}

const ask = <Data = unknown>(path: string, body: object, options?: typeof NO_TIMEOUT) =>
  apiClient.post<ApiResponse<Data>>(`${ZEF_ENDPOINT}zefbonds/pg/ipo/${path}`, body, {
    headers: forProduct(),
    ...options,
  });

/** Bids for public issues of debentures. Every request returns the server's answer untouched. */
export const NcdIpoService = {
  placeBid: ({ data }: { data: IpoBidRequest }) => ask<IpoBidRecord[]>('bid', data, NO_TIMEOUT),
  cancelBid: ({ orderId }: { orderId: string }) => ask('cancelApplication', { orderId }),
  getBidStatus: ({ orderId }: { orderId: string }) => ask('status', { orderId }),
  confirmBid: ({ data }: { data: object }) => ask('confirmBids', data, NO_TIMEOUT),
};
