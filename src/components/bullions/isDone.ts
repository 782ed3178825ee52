import type { PartnerResponse } from '@/api/bullionRecords';

/** Whether a change to a SIP was made. The partner may report that only in the message. */
export const isDone = ({ success, message = '' }: PartnerResponse): boolean =>
  success === true || (message.includes('success') && !/unsuccess|not success/i.test(message));
