const listeners: (() => boolean)[] = [];

export const onBackPress = (listener: () => boolean): (() => void) => {
  listeners.push(listener);
  return () => {
    const at = listeners.lastIndexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
  };
};

/** The page's back button. False when no screen wanted the press. */
export const pressBack = (): boolean => listeners.toReversed().some((listener) => listener());
