/** Only browsers need help to move a carousel with the mouse. */
export const dragByMouse = (_snapToInterval: number) => undefined
