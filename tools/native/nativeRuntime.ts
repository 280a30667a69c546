import vm from 'node:vm';
import { version as nitroVersion } from 'react-native-nitro-modules/package.json';
import { createDrawing } from './createDrawing';
import { createTasks } from './createTasks';

type Methods = Record<string, unknown>;

/** Answers what is known, and else every call with itself, as if there were nothing wherever a value is needed. */
const anything = (known: Methods = {}): unknown => {
  const proxy: unknown = new Proxy(() => proxy, {
    get: (_target, name) => {
      if (name in known) return known[name as string];
      if (name === Symbol.toPrimitive) return () => 0;
      return name === 'then' || name === Symbol.iterator ? undefined : proxy;
    },
  });
  return proxy;
};

const nothing = (): undefined => undefined;

const WINDOW = { width: 360, height: 640, scale: 2, fontScale: 1 };

/** Tells when somebody reads one of these fields. */
const watched = <Values extends object>(values: Values, fields: string[], onRead: () => void): Values =>
  new Proxy(values, {
    get: (known, field) => {
      if (fields.includes(String(field))) onRead();
      return Reflect.get(known, field);
    },
  });

const SAFE_AREA = {
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
    insets: { top: 24, right: 0, bottom: 0, left: 0 },
  },
};

const constantsOf = (onRead: () => void): Record<string, object | undefined> => ({
  RNCSafeAreaContext: watched(SAFE_AREA, ['initialWindowMetrics'], onRead),
  DeviceInfo: { Dimensions: { window: watched(WINDOW, ['width', 'height'], onRead), screen: WINDOW } },
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 0, prerelease: null },
    // Android reads the first two, iOS the others.
    Version: 34,
    uiMode: 'normal',
    osVersion: '17.4',
    interfaceIdiom: 'phone',
  },
});

const MODULES: Record<string, Methods> = {
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  NativeIdleCallbacksCxx: { requestIdleCallback: (task: () => void) => setTimeout(task) },
  RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
  NewBridgeModule: { fetchRemoteConfigData: async () => '{}' },
};

/** The native modules: what isn't known of one takes every call and answers nothing. */
const createModules = (onRead: () => void) => {
  const constants = constantsOf(onRead);
  return (name: string): unknown =>
    new Proxy(MODULES[name] ?? {}, {
      get: (methods, method) => {
        if (method === 'getConstants') return () => constants[name] ?? {};
        return method === 'then' ? undefined : (Reflect.get(methods, method) ?? nothing);
      },
    });
};

/** The phone's storage, in memory. */
const createStorage = (onRead: () => void) => {
  const values = new Map<string, string>();
  return {
    getString: (key: string) => {
      onRead();
      return values.get(key);
    },
    set: (key: string, value: string) => void values.set(key, value),
    remove: (key: string) => values.delete(key),
    clearAll: () => values.clear(),
    trim: nothing,
    checkContentChanged: nothing,
  };
};

const storageContext = { getBaseDirectory: () => '/', getAppGroupDirectory: nothing };

/** Views that a library describes on the native side only, whatever they are called. Android names them beforehand. */
const nativeViews = (os: 'android' | 'ios'): object =>
  new Proxy(
    { ViewManagerNames: os === 'android' ? [] : undefined, LazyViewManagersEnabled: undefined },
    { get: (known, name) => (name in known ? Reflect.get(known, name) : { NativeProps: {} }) },
  );

interface RenderTask {
  run: (() => unknown) | undefined;
}

/** Renders in turns with everything else that waits. */
const createScheduler = (later: (task: () => void) => void) => {
  const start = (task: RenderTask): RenderTask => {
    later(() => {
      // It answers with what is left to do.
      const rest = task.run?.();
      task.run = typeof rest === 'function' ? (rest as RenderTask['run']) : undefined;
      if (task.run) start(task);
    });
    return task;
  };
  return {
    unstable_scheduleCallback: (_priority: number, run: () => unknown) => start({ run }),
    unstable_cancelCallback: (task: RenderTask): void => {
      task.run = undefined;
    },
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_shouldYield: () => false,
    unstable_requestPaint: nothing,
    unstable_now: () => performance.now(),
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
};

interface AppRegistry {
  registerComponent(name: string, load: () => unknown): string;
  runApplication(root: string, parameters: { rootTag: number; initialProps: object; fabric: boolean }): void;
}

/**
 * Runs native bundles in Node, over stand-ins for all that the native side offers to scripts. Nothing is drawn and no
 * request is answered, but every module is loaded and every component rendered as on a phone. `onRead` hears when
 * somebody reads the storage, or the size of the window.
 */
export const createNativeRuntime = (os: 'android' | 'ios', onRead: () => void = nothing) => {
  const moduleOf = createModules(onRead);
  const storageFactory = {
    createMMKV: () => createStorage(onRead),
    initializeMMKV: nothing,
    defaultMMKVInstanceId: 'usual',
  };
  const drawing = createDrawing();
  const callable = new Map<string, () => unknown>();
  const { faults, later, globals } = createTasks();

  const context = vm.createContext({
    ...globals,
    performance: { now: () => performance.now() },
    nativeRuntimeScheduler: createScheduler(later),
    nativeFabricUIManager: drawing.manager,
    __turboModuleProxy: moduleOf,
    nativeModuleProxy: new Proxy({}, { get: (_target, name: string) => moduleOf(name) }),
    NitroModulesProxy: {
      version: nitroVersion,
      createHybridObject: (name: string) => (name === 'MMKVFactory' ? storageFactory : storageContext),
    },
    __workletsModuleProxy: anything({ createShareable: () => ({}), synchronizableGetDirty: () => false }),
    __reanimatedModuleProxy: anything(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => unknown) => void callable.set(name, load),
    RN$LegacyInterop_UIManager_getConstants: () => nativeViews(os),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
  });
  vm.runInContext('globalThis.global = globalThis', context);

  let roots = 0;
  const registry = (): AppRegistry => callable.get('AppRegistry')?.() as AppRegistry;
  return {
    faults,
    context,
    registry,
    load: (code: string, file: string): void => void vm.runInContext(code, context, { filename: file }),
    /** Opens a root. Answers with a look at the texts that it shows. */
    open: (root: string, initialProps: object): (() => string) => {
      // Native views have odd numbers, roots those that end in 1.
      roots += 10;
      const rootTag = roots + 1;
      registry().runApplication(root, { rootTag, initialProps, fabric: true });
      return () => drawing.textOf(rootTag);
    },
  };
};

export type NativeRuntime = ReturnType<typeof createNativeRuntime>;
