import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { debounce } from '../../shared/utilities/debounce';
import { windowMetrics } from '../theme/metrics';
import type { BackSplashDropHandle } from './BackSplashDrop';
import type { Size } from './introBoxGeometry';
import { layoutsEqual, placeIntroBox } from './introBoxGeometry';
import type { IntroBoxEntry, IntroBoxTarget } from './introBoxRegistry';
import { createRegistry } from './introBoxRegistry';
import { measure } from './measure';

export interface IntroBoxRequest {
  /** The name of the target that it points at. */
  name: string;
  /** What the box says. */
  content: ReactNode;
  /** Once it is gone, however it went. */
  onClose?: () => void;
  introBoxViewStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  targetBoxViewStyle?: StyleProp<ViewStyle>;
}

/** What is on the screen. */
export interface ShownIntroBox {
  request?: IntroBoxRequest;
  /** Known once the target is measured. */
  entry?: IntroBoxEntry;
  isClosing?: boolean;
}

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const MEASURE_AFTER = 50;

/** Knows the targets, and shows one coach mark at a time: the others wait for their turn. */
export const createIntroBoxDesk = (show: (shown: ShownIntroBox) => void) => {
  const registry = createRegistry();
  const queue: IntroBoxRequest[] = [];
  let backdrop: BackSplashDropHandle | null = null;
  let isClosing = false;

  const update = (): void => {
    const [request] = queue;
    const entry = request && registry.getBox(request.name);
    show({ request, entry: entry?.targetLayout && entry, isClosing });
  };

  const place = (name: string): void => {
    const { targetLayout, windowLayout, boxViewLayout, safeAreaLayout } = registry.getBox(name) ?? {};
    if (targetLayout && windowLayout && boxViewLayout)
      registry.updateLayoutInfo(name, {
        pointerLayoutInfo: placeIntroBox({
          targetLayout,
          windowLayout,
          boxViewLayout,
          topInset: safeAreaLayout?.top ?? 0,
        }),
      });
    update();
  };

  const finish = (request: IntroBoxRequest): void => {
    const at = queue.indexOf(request);
    if (at < 0) return;
    queue.splice(at, 1);
    if (at === 0) begin();
    request.onClose?.();
  };

  /** Waits until a burst of changes is over: a screen that still slides in would be measured on its way. */
  const measureTarget = debounce(async () => {
    const [request] = queue;
    if (!request) return;
    const view = registry.getBox(request.name)?.instance.getView();
    if (!view) return finish(request);
    const targetLayout = await measure(view);
    if (queue[0] !== request) return;
    const { width, height } = windowMetrics();
    registry.updateLayoutInfo(request.name, {
      targetLayout,
      windowLayout: { width, height },
      safeAreaLayout: initialWindowMetrics?.insets ?? NO_INSETS,
    });
    place(request.name);
  }, MEASURE_AFTER);

  const begin = (): void => {
    isClosing = false;
    const [request] = queue;
    // The last box at this target may have been of another size.
    if (request)
      registry.updateLayoutInfo(request.name, {
        targetLayout: undefined,
        boxViewLayout: undefined,
        pointerLayoutInfo: undefined,
      });
    update();
    measureTarget();
  };

  return {
    subscribe: registry.subscribe,
    unsubscribe: (target: IntroBoxTarget): void => {
      if (registry.unsubscribe(target)) queue.filter(({ name }) => name === target.getName()).forEach(finish);
    },
    /** False when there is no such target. */
    open: (request: IntroBoxRequest): boolean => {
      if (!registry.getBox(request.name)) return false;
      queue.push(request);
      if (queue.length === 1) begin();
      return true;
    },
    close: async (): Promise<void> => {
      const [request] = queue;
      if (!request || isClosing) return;
      isClosing = true;
      update();
      await backdrop?.close();
      finish(request);
    },
    onBackdropRef: (next: BackSplashDropHandle | null): void => {
      backdrop = next;
      void next?.open();
    },
    boxMeasured: (name: string, size: Size): void => {
      if (layoutsEqual(registry.getBox(name)?.boxViewLayout, size)) return;
      registry.updateLayoutInfo(name, { boxViewLayout: size });
      place(name);
    },
    measureTarget,
  };
};

export type IntroBoxDesk = ReturnType<typeof createIntroBoxDesk>;
