import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const [current, setCurrent] = useState(values);
  if (differ(current, values)) setCurrent(values);
  const handlersFor = useEffectEvent(makeHandlers);

  useEffect(() => {
    const handlers = handlersFor(current);
    return onAppStateChange((next) => {
      const before = previous.current;
      if (next === before) return;
      previous.current = next;
      if (next === 'active' && (before === 'inactive' || before === 'background')) handlers.onActive?.();
      if (next === 'background') handlers.onBackground?.();
      if (next === 'inactive') handlers.onInactive?.();
      handlers.onStateChange?.(before, next);
    });
  }, [current]);
};
