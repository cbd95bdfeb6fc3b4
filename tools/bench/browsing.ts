import { chromium } from '@playwright/test'
import { startTestBackend } from '../../server/testing/backend'
import { bringChromium, findChromium } from '../browser'

export function openBrowser() {
  bringChromium()
  return chromium.launch({ executablePath: findChromium() })
}

/** To be declared with `await using`: the server ends with the block. */
export async function serveFolder(webBuild: string) {
  const { url, stop } = await startTestBackend({ webBuild })
  return { url, [Symbol.asyncDispose]: stop }
}
