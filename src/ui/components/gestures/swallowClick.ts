/** On phones a gesture that begins cancels the press under it. */
export function swallowClick() {}
