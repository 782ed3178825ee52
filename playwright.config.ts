import { defineConfig } from '@playwright/test';

const port = process.env.PORT ?? '8090';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // `npm test` runs the unit tests on the same processors.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['list'], ['json']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--disable-background-networking'],
    },
  },
  webServer: {
    command: 'npx tsx sandbox/main.ts',
    env: { PORT: port },
    url: `http://localhost:${port}`,
    reuseExistingServer: !process.env.CI,
  },
});
