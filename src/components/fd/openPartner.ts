import { openFdPartner } from '@/services/openFdPartner';

/** Opens a page of the partner's app, or its home. The partner's SDK shows its own errors. */
export function openPartner(target = ''): void {
  openFdPartner(target).catch(() => {});
}
