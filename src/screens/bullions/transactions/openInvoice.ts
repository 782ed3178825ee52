/*
 * Fetches the address of an order's invoice and opens it, or tells the user why that failed.
 * `isWanted` is asked again after the wait, before the link opens and before an error toast.
 */
import { BullionsService } from '@/api/BullionsService';
import type { PartnerId } from '@/api/bullionRecords';
import { isCancelled, isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { openLink } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { startOpening } from '@/services/startOpening';
import { logError } from '@/utils/logError';

async function fetchInvoiceUrl(orderId: PartnerId): Promise<string> {
  const request = BullionsService.getInvoice({ orderId });
  const { data } = await requireSuccess(request, { fallback: 'Invoice not found' });
  // A successful response can still lack the address; this error then takes the same path as a
  // failed request.
  if (!data?.invoice_url) throw new Error('The invoice has no URL.');
  return data.invoice_url;
}

/** Opens an order's invoice outside the app. */
export async function openInvoice(orderId: PartnerId): Promise<void> {
  const opening = startOpening('the invoice');
  try {
    const url = await opening.until(fetchInvoiceUrl(orderId));
    if (url && opening.isWanted()) await openLink(url);
  } catch (error) {
    // A cancelled request is neither logged nor shown.
    if (isCancelled(error)) return;
    logError('Unable to fetch invoice', error);
    // Comes after the logging, so a failure that is no longer wanted is still recorded but shows
    // no toast.
    if (!opening.isWanted()) return;
    showToast('error', isRefusal(error) ? error.message : 'Unable to fetch invoice');
  } finally {
    // Runs after the early returns too, so each opening is ended.
    opening.end();
  }
}
