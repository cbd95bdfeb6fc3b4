import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { defineConfig } from '@playwright/test'
import { administrator, appUrl, PASSWORD, port, startsOwnServer } from './e2e/environment'
import { findChromium } from './tools/browser'

const node = 'node --import ./tools/node.js'

export default defineConfig({
  testDir: 'e2e',
  outputDir: process.env.TEST_RESULTS || 'test-results',
  fullyParallel: true,
  workers: '100%',
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // For a test that hangs, not for a slow machine: speed is the benchmarks' business.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: appUrl,
    actionTimeout: 30_000,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    // It would fetch the whole app once more for every test; those that are about it allow it.
    serviceWorkers: 'block',
    // Recording doubles the work of every test. Run one that has failed again with `--trace on`.
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        // Without a graphics card, imitating one takes most of a test's time.
        '--disable-gpu',
        // No page lives long enough to pay back optimised code, and no core is free to help it.
        '--js-flags=--no-maglev --no-opt --single-threaded-gc --min-semi-space-size=32',
      ],
    },
  },
  webServer: startsOwnServer
    ? {
        // Playwright ends the server by force (Playwright 1.66), so its data stay until the next run.
        command: `${node} server/reset.ts && ${node} tools/start.ts`,
        url: `${appUrl}/health`,
        timeout: 600_000,
        env: {
          PORT: port,
          DATA_DIR: join(tmpdir(), `trenvo-browser-tests-${port}`),
          ADMINISTRATOR_PASSWORD: administrator.password,
          COACH_PASSWORD: PASSWORD,
          SAMPLE_PASSWORD: PASSWORD,
        },
      }
    : undefined,
})
