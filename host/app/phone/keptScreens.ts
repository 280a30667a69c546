interface Screens {
  routes: { params?: unknown }[];
}

/** Whether a value is the same after a way through JSON: functions don't survive it. */
const isPlain = (value: unknown): boolean => {
  let plain = true;
  try {
    JSON.stringify(value, (_name, inner: unknown) => {
      plain &&= typeof inner !== 'function';
      return inner;
    });
    return plain;
  } catch {
    return false;
  }
};

/** The open screens as far as they can be opened again: up to the first that was handed a function. */
export const keptScreens = (screens: object | undefined): object | undefined => {
  const { routes = [] } = (screens ?? {}) as Partial<Screens>;
  const firstLost = routes.findIndex(({ params }) => !isPlain(params));
  const kept = firstLost < 0 ? routes : routes.slice(0, firstLost);
  return kept.length
    ? { index: kept.length - 1, routes: JSON.parse(JSON.stringify(kept)) as object[] }
    : undefined;
};
