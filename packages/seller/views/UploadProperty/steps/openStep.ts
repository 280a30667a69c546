import type { NavigationState } from '@react-navigation/native';
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';

interface Steps {
  getState(): Pick<NavigationState, 'routes'>;
  reset(state: { index: number; routes: { key?: string; name: string }[] }): void;
}

/** Leads to a step, back or forth, with those before it beneath. Pages that are open stay as they are. */
export const openStep = (steps: Steps, screen: UploadScreen): void => {
  const { routes: open } = steps.getState();
  const routes = UPLOAD_PROPERTY_SEQUENCE.slice(0, UPLOAD_PROPERTY_SEQUENCE.indexOf(screen) + 1).map(
    (name) => open.find((route) => route.name === name) ?? { name },
  );
  steps.reset({ index: routes.length - 1, routes });
};
