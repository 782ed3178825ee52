export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** "98765 43210", whatever was typed or pasted: a leading zero and India's "+91" don't count. */
export function mobileText(typed: string): string {
  const digits = digitsOf(typed).replace(/^(0|91(?=\d{10}$))/, '');
  const first = digits.slice(0, 5);
  const rest = digits.slice(5, 10);
  return rest ? `${first} ${rest}` : first;
}
