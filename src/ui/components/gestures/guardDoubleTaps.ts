/** For browsers: phones take no touch while a screen slides in. */
export function guardDoubleTaps(_frontScreen: () => { key?: string; since: number }) {}
