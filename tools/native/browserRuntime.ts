import vm from 'node:vm';
import type { HostPage } from '../../packages/common/platform/hostPage';
import { createPage, PageElement } from './createPage';
import { createTasks } from './createTasks';

const nothing = (): undefined => undefined;

/** A native module that takes every call and answers nothing. */
const silent = new Proxy(
  {},
  { get: (_methods, name) => (name === 'fetchRemoteConfigData' ? async () => '{}' : nothing) },
);

const host: HostPage = {
  os: 'android',
  osRelease: '14',
  build: {},
  nativeModules: new Proxy({}, { get: () => silent }),
  device: {
    uniqueId: '',
    bundleId: '',
    version: '1.0.0',
    buildNumber: '1',
    brand: '',
    freeDisk: 0,
    usedMemory: 0,
    totalMemory: 0,
  },
  links: { initial: nothing, onLink: () => nothing, follow: async (url) => url },
};

/** Runs a browser's bundles in Node, as `createNativeRuntime` runs a phone's. `onRead` hears when the storage is read. */
export const createBrowserRuntime = (onRead: () => void) => {
  const { faults, later, globals } = createTasks();
  const page = createPage(onRead);
  const context = vm.createContext({
    ...globals,
    ...page,
    tavrenoHost: host,
    performance: { now: () => performance.now() },
    requestIdleCallback: (task: () => void) => later(task),
    queueMicrotask,
    URL,
    URLSearchParams,
    FormData,
    crypto,
    fetch: () => new Promise(nothing),
    XMLHttpRequest: class extends EventTarget {
      open = nothing;
      send = nothing;
      abort = nothing;
      setRequestHeader = nothing;
    },
  });
  vm.runInContext('globalThis.window = globalThis.self = globalThis.global = globalThis', context);
  page.document.defaultView = context;
  return {
    faults,
    context,
    load: (code: string, file: string): void => void vm.runInContext(code, context, { filename: file }),
    /** Opens a root. Answers with a look at the texts that it shows. */
    open: (root: string, initialProps: object): (() => string) => {
      const element = new PageElement(page.document, 'div');
      const app = context.tavrenoApp as { mount(root: string, props: object, element: PageElement): void };
      app.mount(root, initialProps, element);
      return () => element.textContent;
    },
  };
};
