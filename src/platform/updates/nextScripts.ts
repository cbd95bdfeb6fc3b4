const PATIENCE = 20_000

/**
 * Brings the scripts of the next presses into the browser's cache: each press would else wait for
 * dozens of them. The build names them in the page.
 */
export async function fetchNextScripts() {
  // It has the whole app on the device.
  if (navigator.serviceWorker?.controller) return
  const scripts: string[] = JSON.parse(document.getElementById('next-scripts')?.textContent ?? '[]')
  const signal = AbortSignal.timeout(PATIENCE)
  await Promise.all(
    scripts.map(async (script) => (await fetch(script, { priority: 'low', signal })).arrayBuffer()),
  )
}
