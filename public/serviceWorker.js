// Brings the app back when one of its notifications is tapped, and tells it which one.
// The build appends src/platform/updates/worker.ts, which keeps the app on the device.

addEventListener('notificationclick', (event) => {
  event.notification.close()
  event.waitUntil(openApp(event.notification.data))
})

async function openApp(pressed) {
  const [page] = await clients.matchAll({ type: 'window', includeUncontrolled: true })
  if (page) {
    page.postMessage(pressed)
    await page.focus()
    return
  }
  // The new page is not listening yet: it finds the note here when it starts.
  const cache = await caches.open('notifications')
  await cache.put('/pressed', new Response(JSON.stringify(pressed)))
  await clients.openWindow('/')
}
