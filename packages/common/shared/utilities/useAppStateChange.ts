import { useEffect, useRef } from 'react';
import { currentAppState, onAppStateChange, type AppStateName } from '../../platform/appState';

export interface AppStateHandlers {
  /** The app came back to the front. */
  onActive?(): void;
  onBackground?(): void;
  onInactive?(): void;
  onStateChange?(previous: AppStateName, next: AppStateName): void;
}

const differ = (one: object, other: object): boolean => {
  const [values, others] = [Object.values(one), Object.values(other)];
  return values.length !== others.length || values.some((value, at) => !Object.is(value, others[at]));
};

/** Tells a screen when the app leaves the front and comes back. New values bring new handlers. */
export const useAppStateChange = <Values extends object>(
  makeHandlers: (values: Values) => AppStateHandlers,
  values: Values = {} as Values,
): void => {
  const previous = useRef(currentAppState());
  const subscribed = useRef<{ values: Values; remove: () => void }>(null);

  // After each render, for an effect's own list of values must always be equally long.
  useEffect(() => {
    if (subscribed.current && !differ(subscribed.current.values, values)) return;
    subscribed.current?.remove();
    const handlers = makeHandlers(values);
    const remove = onAppStateChange((next) => {
      const before = previous.current;
      if (next === before) return;
      previous.current = next;
      if (next === 'active' && (before === 'inactive' || before === 'background')) handlers.onActive?.();
      if (next === 'background') handlers.onBackground?.();
      if (next === 'inactive') handlers.onInactive?.();
      handlers.onStateChange?.(before, next);
    });
    subscribed.current = { values, remove };
  });

  useEffect(
    () => () => {
      subscribed.current?.remove();
      subscribed.current = null;
    },
    [],
  );
};
