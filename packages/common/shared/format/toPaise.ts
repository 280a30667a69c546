/** An amount as payment gateways take it: whole paise. Sum up first, in rupees, so that it is rounded once. */
export const toPaise = (rupees: number): number => Math.round(rupees * 100);
