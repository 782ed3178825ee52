import { openFdPartner } from '@/services/openFdPartner';

/** At one of the partner's pages or at its home. What goes wrong there the partner tells itself. */
export function openPartner(target = ''): void {
  openFdPartner(target).catch(() => {});
}
