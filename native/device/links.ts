/** The link by which the system has opened the app, for `expo-linking`. */
export const opened = {
  link: null as string | null,
  getLinkingURL: () => opened.link,
  clearInitialURL() {
    opened.link = null
  },
}

/** The notification that was tapped last, for `expo-notifications`. */
export const tapped = {
  link: null as string | null,
  getLastNotificationResponse: () =>
    tapped.link && {
      notification: { request: { identifier: 'tapped', content: { data: { link: tapped.link } } } },
    },
  clearLastNotificationResponse() {
    tapped.link = null
  },
}
