import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config';

export default defineConfig(journeys, {
  testDir: '.',
  outputDir: '../../.cache/phone-run',
  timeout: 300_000,
  workers: 1,
  use: { actionTimeout: 20_000, trace: 'off', permissions: ['camera'] },
});
