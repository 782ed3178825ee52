import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

const port = process.env.PORT ?? '8090';

const chromium = findChromium();

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // On a busy machine, Playwright can miss the first request of a partner's frame, which then opens another sandbox.
  retries: process.env.CI ? 1 : 0,
  // `npm test` runs the unit tests on the same processors.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: chromium,
      channel: chromium ? undefined : 'chrome',
      args: ['--disable-background-networking'],
    },
  },
  webServer: {
    command: 'node scripts/start.mjs',
    env: { PORT: port },
    url: `http://localhost:${port}`,
    timeout: 300_000, // it builds the app first
  },
});
