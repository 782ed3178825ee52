import { test as base, expect, type Page } from '@playwright/test';

type Control = (...args: unknown[]) => unknown;

interface App {
  /** Calls a control of the simulated device, like `device` in the browser console. */
  device<Result>(control: string, ...args: unknown[]): Promise<Result>;
  /** Calls one of the sandbox's `/sandbox/*` control endpoints. */
  sandbox(
    control: 'sign-in' | 'expire' | 'next' | 'habits',
    body: object,
  ): Promise<Record<string, unknown>>;
  /** Stores a session without going through the sign-in screens. */
  signIn(phone: string): Promise<void>;
  /** Starts the app with this person signed in. */
  start(phone: string): Promise<void>;
  /** Allows expected errors; any other error fails the test. */
  allowErrors(pattern: RegExp): void;
}

async function device(page: Page, control: string, args: unknown[]) {
  const callControl = ([name, controlArgs]: [string, unknown[]]) => {
    const { device: controls } = globalThis as unknown as { device: Record<string, Control> };
    return controls[name]?.(...controlArgs);
  };
  return page.evaluate(callControl, [control, args] as [string, unknown[]]);
}

/** Each test gets its own sandbox state, and fails if the app throws or logs an error. */
export const test = base.extend<{ app: App; extraHTTPHeaders: Record<string, string> }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright requires a destructuring pattern here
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
        start: async (phone) => {
          await page.goto('/');
          await app.signIn(phone);
          await page.reload();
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

/** Stops the page's clock. On a busy machine, the time for that can be over before the page hears of it. */
export const pauseClock = (page: Page) =>
  expect(() => page.clock.pauseAt(Date.now() + 1000)).toPass();
