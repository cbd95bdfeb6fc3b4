/** The link by which the system has opened the app, for `expo-linking`. */
export const opened = {
  link: null as string | null,
  getLinkingURL: () => opened.link,
  clearInitialURL() {
    opened.link = null
  },
}
