const METRES = 1000;

/** "3 km" */
export const displayRadiusValue = (metres: number): string => `${metres / METRES} km`;

/** At its end a slider stands for all that lies beyond. */
const upTo = (value: number, highest: number): string => `${value}${value >= highest ? '+' : ''}`;

export const displayAppliedMaxAreaValue = (value: number, highest: number): string =>
  `${upTo(value, highest)} sqft`;

/** A return on investment, in a year. */
export const displayAppliedMaxRoiValue = (value: number, highest: number): string =>
  `${upTo(value, highest)} % p.a.`;
