/** The code in a text message, if it is one of this app. */
export function codeInSms(text: string, appHash: string): string | undefined {
  return text.includes(appHash) ? text.match(/\d{4}/)?.[0] : undefined;
}

/** "******3210" */
export const maskNumber = (mobile = ''): string => mobile.replace(/.(?=.{4})/g, '*');
