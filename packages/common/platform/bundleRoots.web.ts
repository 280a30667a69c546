import { AppRegistry } from 'react-native';
import { pressBack } from './backButton';

interface WebAppRegistry {
  runApplication(name: string, parameters: { rootTag: Element; initialProps: object }): { unmount(): void };
}

/** What React Navigation tells of the bundle on top, and takes. */
interface Navigation {
  readonly current: { getRootState(): object | undefined; resetRoot(state: object): void } | null;
}

declare global {
  var tavrenoApp:
    | {
        mount(root: string, initialProps: object, element: Element): void;
        unmount(element: Element): void;
        /** The phone's back button. False when no screen wanted the press. */
        pressBack(): boolean;
        /** Which screens are open in the bundle on top. Nothing before it is ready. */
        openScreens(): object | undefined;
        /** Opens them again, in a bundle that was loaded anew. */
        reopenScreens(screens: object): void;
      }
    | undefined;
}

/** The page mounts and closes a registered root the way a native app does. */
export const offerRootsToHost = (navigation: () => Navigation): void => {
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
    openScreens: () => navigation().current?.getRootState(),
    reopenScreens: (screens) => navigation().current?.resetRoot(screens),
  };
};
