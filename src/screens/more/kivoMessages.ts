/*
 * Turns text messages from the sister platform's web pages into app actions: opening its KYC page
 * or starting a payment. `kivoOrigins` lists the senders to accept, and `handleKivoMessage`
 * doesn't check the sender itself, so the caller must do that first.
 */
import { openKivoPage } from '@/components/bonds/kivo/handOff';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { showToast } from '@/platform/toast';
import { originOf } from '@/platform/views/webUrl';
import { KivoService, kivoOrderSchema } from '@/services/kivo/KivoService';
import { environmentOf } from '@/settings/environments';
import { oneOf, record, text } from '@/utils/schema';

const messageSchema = record({
  action: oneOf('KIVO_HV', 'KIVO_RZP'),
  data: record({ assetCode: text }),
  payload: record({ order: kivoOrderSchema, productName: text }),
});

function parseMessage(message: string) {
  try {
    return messageSchema(JSON.parse(message));
  } catch {
    // Text that isn't JSON ends up as a message without an action, which the handler ignores.
    return undefined;
  }
}

/** The origins of the sister platform's websites in the current environment. */
export function kivoOrigins(): string[] {
  const { kivoWeb = '', kivoBondsWeb = '' } = environmentOf(ZEF_ENDPOINT) ?? {};
  // Empty origins are dropped, so an address that isn't set can't match a sender.
  return [kivoWeb, kivoBondsWeb].map(originOf).filter(Boolean);
}

/** Acts on a message from one of `kivoOrigins`: it asks for the platform's KYC, or a payment. */
export function handleKivoMessage(message: string, refresh: () => void): void {
  const { action, data, payload } = parseMessage(message) ?? {};
  if (action === 'KIVO_HV') void openKivoPage({ type: 'profile', assetCode: data?.assetCode });
  if (action !== 'KIVO_RZP') return;

  const { order, productName = 'KIVO' } = payload ?? {};
  // An order without an id never reaches the payment; the user sees a toast instead.
  if (order?.orderId) void KivoService.openRazorPay({ order: { ...order, productName }, refresh });
  else showToast('error', 'Order not found');
}
