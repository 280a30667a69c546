import { AppRegistry } from 'react-native';
import { pressBack } from './backButton';

interface WebAppRegistry {
  runApplication(name: string, parameters: { rootTag: Element; initialProps: object }): { unmount(): void };
}

declare global {
  var tavrenoApp:
    | {
        mount(root: string, initialProps: object, element: Element): void;
        unmount(element: Element): void;
        /** The phone's back button. False when no screen wanted the press. */
        pressBack(): boolean;
      }
    | undefined;
}

/** The page mounts and closes a registered root the way a native app does. */
export const offerRootsToHost = (): void => {
  const mounted = new Map<Element, { unmount(): void }>();
  globalThis.tavrenoApp = {
    mount: (root, initialProps, element) => {
      const registry = AppRegistry as unknown as WebAppRegistry;
      mounted.set(element, registry.runApplication(root, { rootTag: element, initialProps }));
    },
    unmount: (element) => {
      mounted.get(element)?.unmount();
      mounted.delete(element);
    },
    pressBack,
  };
};
