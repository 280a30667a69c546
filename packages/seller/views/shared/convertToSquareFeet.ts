const SQUARE_FEET: Readonly<Record<string, number>> = { ft: 1, yd: 9, mt: 10.7639 };
const UNIT = /^sq[. ]?(ft|yd|mt)\.?$/;

/** An area whose unit isn’t known stays as it is. */
export const convertToSquareFeet = (value = 0, unit = ''): number => {
  const size = SQUARE_FEET[UNIT.exec(unit.toLowerCase())?.[1] ?? ''];
  return size ? Number((value * size).toFixed(2)) : value;
};
