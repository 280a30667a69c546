/** A line for whoever reads the device's log. Callers mask secrets first. */
export const consoleLine = (...parts: unknown[]): void => {
  console.log(...parts);
};
