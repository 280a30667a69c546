/** The default of optional callbacks. */
export const emptyFunc = (): void => {};
