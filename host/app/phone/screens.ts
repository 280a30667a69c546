export interface Screen {
  element: HTMLElement;
  /** Set on a screen that holds a bundle's root. */
  root?: string;
  props?: object;
  /** Screens of its navigator that are about to open again. */
  kept?: object;
  /** It lies over the lower part of the screen beneath, which stays in sight. */
  isModal?: boolean;
  onClose?(): void;
  /** Answers true when the screen itself took the press. */
  onBack?(): boolean;
}

/** The host's stack of native screens. What lies beneath stays as it was left; the home screen never closes. */
export const createScreens = (home: HTMLElement, container: HTMLElement) => {
  const stack: Screen[] = [];
  container.append(home);

  const showTop = (): void => {
    const elements = [home, ...stack.map(({ element }) => element)];
    const lowestInSight = stack.findLastIndex(({ isModal }) => !isModal) + 1;
    elements.forEach((element, index) => {
      const isBeneath = index < elements.length - 1;
      element.inert = isBeneath;
      element.classList.toggle('beneath', isBeneath);
      element.classList.toggle('inSight', index >= lowestInSight);
    });
  };

  const remove = (screen: Screen | undefined): void => {
    if (!screen) return;
    stack.splice(stack.indexOf(screen), 1);
    screen.onClose?.();
    screen.element.remove();
    showTop();
  };

  return {
    push: (screen: Screen): void => {
      stack.push(screen);
      container.append(screen.element);
      showTop();
    },
    top: (): Screen | undefined => stack.at(-1),
    /** As high as the content of a modal asks for, and as the phone allows. */
    resizeModal: (height: number): void => {
      const modal = stack.findLast(({ isModal }) => isModal);
      if (modal) modal.element.style.height = `${height}px`;
    },
    close: (): void => remove(stack.at(-1)),
    /** Takes away what lies over an open root. Answers whether there is one. */
    bringUp: (root: string): boolean => {
      const place = stack.findLastIndex((screen) => screen.root === root);
      if (place >= 0) stack.slice(place + 1).forEach(remove);
      return place >= 0;
    },
    closeRoot: (root: string): void => remove(stack.find((screen) => screen.root === root)),
    closeAll: (): void => {
      while (stack.length) remove(stack.at(-1));
    },
    pressBack: (): void => {
      if (!stack.at(-1)?.onBack?.()) remove(stack.at(-1));
    },
  };
};
