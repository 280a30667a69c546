/** A phone's keyboard stays with the input when something else is touched. */
export const keepsFocus = {};
