/** The most that the backend takes. */
export const MAX_NAME = 500
export const MAX_DESCRIPTION = 20_000
