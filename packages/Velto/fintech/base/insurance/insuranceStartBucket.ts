/** Drawn at each start, from 0 to 100, to show something to a part of the payers. */
export const insuranceStartBucket = Math.round(Math.random() * 100);
