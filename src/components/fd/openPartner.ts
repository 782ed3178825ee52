import { showToast } from '@/platform/toast';
import { openFdPartner } from '@/services/openFdPartner';

/** For an offer without a link to its booking page. */
export const showNotBookable = () =>
  showToast('error', 'This deposit cannot be booked at the moment.');

/** Opens a page of the deposit partner's app, or its home. */
export function openPartner(target = ''): void {
  void openFdPartner(target);
}
