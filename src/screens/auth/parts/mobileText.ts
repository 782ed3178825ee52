import { digitsOnly } from '@/utils/masks';

/** Formats typed or pasted input as "98765 43210", dropping a leading zero or "+91". */
export function mobileText(typed: string): string {
  const digits = digitsOnly(typed).replace(/^(0|91(?=\d{10}$))/, '');
  const first = digits.slice(0, 5);
  const rest = digits.slice(5, 10);
  return rest ? `${first} ${rest}` : first;
}
