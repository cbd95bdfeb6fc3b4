import { defineConfig } from '@playwright/test'
import { coach } from './e2e/signIn'
import { findChromium } from './tools/browser'

const app = 'http://localhost:8100'
const backend = 'http://localhost:4100'

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: {
    baseURL: app,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
  webServer: [
    {
      command: 'node --import ./tools/node.js e2e/backend.ts',
      url: `${backend}/health`,
      env: { PORT: '4100', WEB_ORIGINS: app, COACH_PASSWORD: coach.password },
    },
    {
      command: 'node --import ./tools/node.js tools/serveBuild.ts dist/e2e --port 8100',
      url: app,
      timeout: 300_000,
      env: { EXPO_PUBLIC_API_URL: backend, EXPO_PUBLIC_GALLERY: '1' },
    },
  ],
})
