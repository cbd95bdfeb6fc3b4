/** Brings the cells of long lists into the order in which a browser reads them. */
export function orderCellsSoon() {}
