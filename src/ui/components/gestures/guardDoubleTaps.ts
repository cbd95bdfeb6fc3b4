/** For browsers. On phones only a screen that comes in could take the second half. */
export function guardDoubleTaps(_frontScreen: () => { key?: string; since: number }) {}
