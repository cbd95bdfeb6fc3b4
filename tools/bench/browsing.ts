import { once } from 'node:events'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { chromium } from '@playwright/test'
import { findChromium } from '../browser'

export const openBrowser = () => chromium.launch({ executablePath: findChromium() })

/** Of a server that was asked to listen on any free port. */
export async function addressOf(server: Server): Promise<string> {
  if (!server.listening) await once(server, 'listening')
  return `http://localhost:${(server.address() as AddressInfo).port}`
}
