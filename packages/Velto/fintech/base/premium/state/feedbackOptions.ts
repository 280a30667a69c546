let options: readonly unknown[] | null = null;

/** What a buyer can choose from when they rate the plan. */
export const setFeedbackOptions = (loaded: readonly unknown[]): void => {
  options = loaded;
};

export const getFeedbackOptions = (): readonly unknown[] | null => options;

export const clearFeedbackOptions = (): void => {
  options = null;
};
