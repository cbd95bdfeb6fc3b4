/** The place for a badge on the backend's state. It draws nothing: the offline tool shows the queue. */
export const DevFloatingBackendStatus = () => null
