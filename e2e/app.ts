import { test as base, expect, type Page } from '@playwright/test';

type Control = (...args: unknown[]) => unknown;

interface App {
  /** Uses the stand-in phone, as `device` does in the browser's console. */
  device<Answer>(control: string, ...args: unknown[]): Promise<Answer>;
  /** Steers the sandbox: see its controls. */
  sandbox(control: 'sign-in' | 'expire' | 'next', body: object): Promise<Record<string, unknown>>;
  /** Leaves the app as a sign-in would, without its screens. */
  signIn(phone: string): Promise<void>;
  /** Errors that this test provokes; any other one fails it. */
  allowErrors(pattern: RegExp): void;
}

async function device(page: Page, control: string, args: unknown[]) {
  const use = ([name, given]: [string, unknown[]]) => {
    const { device: controls } = globalThis as unknown as { device: Record<string, Control> };
    return controls[name]?.(...given);
  };
  return page.evaluate(use, [control, args] as [string, unknown[]]);
}

/** A test with a sandbox of its own, which fails when the app throws or writes an error. */
export const test = base.extend<{ app: App; extraHTTPHeaders: Record<string, string> }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from it
  extraHTTPHeaders: async ({}, use, { testId, retry }) =>
    use({ 'x-sandbox': `${testId}-${retry}` }),

  app: [
    async ({ page, request }, use) => {
      const errors: string[] = [];
      const allowed: RegExp[] = [];
      page.on('pageerror', ({ message }) => errors.push(message));
      page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));

      const app: App = {
        device: (control, ...args) => device(page, control, args) as never,
        sandbox: async (control, data) =>
          (await request.post(`/sandbox/${control}`, { data })).json(),
        signIn: async (phone) => {
          const session = await app.sandbox('sign-in', { phone });
          await app.device('writeStorage', 'session', JSON.stringify(session));
        },
        allowErrors: (pattern) => void allowed.push(pattern),
      };
      await use(app);
      expect(errors.filter((text) => !allowed.some((pattern) => pattern.test(text)))).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
