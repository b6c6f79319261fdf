import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

/** Journeys run on a phone-sized window against their own sandbox, one for each worker (see e2e/journey.ts). */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  // Only what fails waits so long, or what shares its machine with other work.
  timeout: 180_000,
  // Less than the app waits for an answer: a request that is held must not end by itself meanwhile.
  expect: { timeout: 25_000 },
  fullyParallel: true,
  workers: Math.max(2, availableParallelism() - 2),
  // Where so much fails, the rest tells nothing new.
  maxFailures: 12,
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [
        '--disable-quic',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--use-fake-device-for-media-stream',
      ],
    },
  },
});
