import type { WebPageProps } from './WebPage'

export function WebPage({ uri, title, onLoadEnd }: WebPageProps) {
  return (
    <iframe
      src={uri}
      title={title ?? uri}
      // Even a page of the app's own address gets at nothing that the app has stored.
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, border: 0 }}
      onLoad={onLoadEnd}
    />
  )
}
