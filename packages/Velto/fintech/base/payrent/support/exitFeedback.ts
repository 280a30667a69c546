// Who leaves an offered protection is asked why. That concerns one run of the app, and no screen redraws for it.

let options: readonly unknown[] | null = null;
let isToBeShown = false;

export const setExitFeedbackOptions = (loaded: readonly unknown[]): void => {
  options = loaded;
};
/** Null until they have come. */
export const getExitFeedbackOptions = (): readonly unknown[] | null => options;

/** Sets the flag; it doesn't turn it. */
export const toggleShowExitFeedback = (isShown: boolean): void => {
  isToBeShown = isShown;
};
export const shouldShowExitFeedback = (): boolean => isToBeShown;
