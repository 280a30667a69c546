/*
 * Plays the native app inside the phone's frame: it keeps a stack of native screens, publishes
 * globalThis.tavrenoHost for the bundles and connects the page's desk to both. Calls from a bundle
 * come in through the native modules and mostly wait for a timer before they push or close
 * screens, while the page's commands arrive through desk.connect. Opening a root pushes a screen
 * with a splash first, then loads the shared bundle and the root's own, and mounts into that
 * screen. The sets of link and message listeners are shared by both ways in.
 */
import config from '../../../config/development.json';
import payrentApp from '../../../config/payrentApp.json';
import releaseApp from '../../../config/releaseApp.json';
import type { NavigationEvent } from '../../../packages/common/platform/NewBridgeModule';
import type { Desk } from '../contract';
import { messageOf } from '../messageOf';
import { findRoot, firstPreset, ROOTS } from '../roots';
import { keptScreens } from './keptScreens';
import { loadBundle } from './loadBundle';
import { createNativeModules, DEVICE } from './nativeModules';
import { createScreens } from './screens';
import { followShort } from './sdks/shortLinks';
import { openWhatsApp } from './sdks/whatsApp';
import { emptyScreen, homeScreen, ownScreen, problem, splash } from './views';

/** The apps that are built from this code, beside the usual one. */
const APPS: Record<string, object> = { payrent: payrentApp, release: releaseApp };

const OS_RELEASE = { android: '14', ios: '17.4' };

/** Which root a bundle asks for, and with what. */
const OTHER_BUNDLES: Record<string, (params: Record<string, unknown>) => [root: string, props: object]> = {
  navigateToCalculator: ({ calculatorType }) => ['CalculatorRegistry', { calculator_type: calculatorType }],
  navigateToTavrenoNews: () => ['NewsRegistry', {}],
  navigateToInsurance: ({ insuranceType }) => [
    'veltoRegistry',
    { initialRouteName: 'INSURANCE_PAGE', insuranceType },
  ],
  navigateToSellerHome: (params) => ['SellerApp', params],
  // What the call carries is spread last, so it wins over a preset's value of the same name.
  navigateToPOC: (params) => ['veltoRegistry', { ...firstPreset('veltoRegistry'), ...params }],
};

/** "navigateToRentAgreement" leads to the native app's own screen "Rent agreement". */
const ownScreenFor = (action: string): string | undefined => {
  // An action of another shape, such as "navigateBack", leaves name undefined, and no own screen
  // is opened for it.
  const [, name] = /^navigateTo([A-Z]\w*)$/.exec(action) ?? [];
  // The lookahead spares the first letter, which stays a capital with no space before it.
  return name?.replace(/(?!^)[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
};

const LEAVING = new Set(['navigateBack', 'dismissModal']);
const GOING_HOME = new Set(['navigateToHomeSearch', 'navigateToAppLandingFlow']);

/** The bundle that the native app opens for a link. */
const rootForLink = (url: string): string => {
  // The host is tested before the words, so a seller's link with "news" in its path still opens
  // SellerApp. The slash at the end keeps out longer host names that begin the same way.
  if (url.startsWith(`https://${config.SELLER_SITE_HOST}/`)) return 'SellerApp';
  // A link with both words, such as /news/calculator, counts as a calculator. One with neither
  // falls through to veltoRegistry.
  if (/calculator/i.test(url)) return 'CalculatorRegistry';
  return /news/i.test(url) ? 'NewsRegistry' : 'veltoRegistry';
};

const start = (desk: Desk): void => {
  const home = homeScreen(
    ROOTS.filter(({ bundle }) => bundle !== 'common'),
    desk.choose,
  );
  const screens = createScreens(home, document.body);
  const linkListeners = new Set<(url: string) => void>();
  const messageListeners = new Set<(message: string) => void>();
  // Answered by links.initial, for code that starts too late to have had a listener when the link
  // came.
  let firstLink: string | undefined;

  const openOwn = (title: string, note = 'This screen belongs to the native app.'): void =>
    screens.push({ element: ownScreen(title, note, screens.close) });

  /** A navigator takes the screens once it has drawn its first one. */
  const reopen = (screens: object, element: HTMLElement): void => {
    // Looks again every 20 ms until a navigator reports its screens. Closing the screen takes its
    // element out of the document, which ends the waiting.
    if (globalThis.tavrenoApp?.openScreens()) globalThis.tavrenoApp.reopenScreens(screens);
    else if (element.isConnected) setTimeout(() => reopen(screens, element), 20);
  };

  const open = async (name: string, props: object, kept?: object): Promise<void> => {
    const root = findRoot(name);
    if (!root) return openOwn(name, 'This build has no such bundle yet.');
    // An open root is closed and unmounted before it is opened anew, so this function never leaves
    // two screens of one root on the stack.
    screens.closeRoot(name);
    const element = emptyScreen();
    const isModal = 'isModal' in props && props.isModal === true;
    element.classList.toggle('modal', isModal);
    element.append(splash());
    // While this is false, onBack answers false, and a press of back closes the screen with its
    // splash. Once it is true, the bundle is asked first, and the screen closes only if the bundle
    // doesn't take the press.
    let isMounted = false;
    screens.push({
      element,
      root: name,
      props,
      kept,
      isModal,
      // The stack calls this before it removes the element, so the bundle is taken down while its
      // element is still in the document.
      onClose: () => globalThis.tavrenoApp?.unmount(element),
      // Before that, only bundles beneath would hear the press.
      onBack: () => isMounted && Boolean(globalThis.tavrenoApp?.pressBack()),
    });
    // Callers don't wait for open, so a failure to load or to mount has to end on the screen
    // itself, in place of the splash.
    try {
      // Both are fetched at once, but common is asked for first and therefore runs first. A bundle
      // that failed is forgotten by loadBundle, so opening the root again tries it afresh.
      await Promise.all([loadBundle('common'), loadBundle(root.bundle)]);
      // The screen may have been closed during the loading. Its onClose has run by then, so
      // nothing would unmount a root that was mounted now.
      if (!element.isConnected) return;
      element.replaceChildren();
      globalThis.tavrenoApp?.mount(name, props, element);
      isMounted = true;
      if (kept) reopen(kept, element);
    } catch (error) {
      element.replaceChildren(problem(messageOf(error)));
    }
  };

  const navigate = ({ action, params = {} }: NavigationEvent): void => {
    // The order of the tests below matters, because the names overlap. "navigateToHomeSearch"
    // would also give an own screen "Home search", and "navigateToCalculator" an own screen
    // "Calculator", so the sets and the table are asked before own.
    const other = OTHER_BUNDLES[action]?.(params);
    const own = ownScreenFor(action);
    if (LEAVING.has(action)) screens.close();
    else if (GOING_HOME.has(action)) screens.closeAll();
    else if (other) void open(...other);
    else if (own) openOwn(own);
  };

  // A native call returns before the host acts on it.
  const later =
    <Args extends unknown[]>(act: (...args: Args) => void) =>
    (...args: Args): void =>
      void setTimeout(() => act(...args));

  /** The bundle that the link is for comes up first. Only the app's start has a link that nobody has heard of. */
  const openLink = (url: string): void => {
    const root = rootForLink(url);
    // Set before the bundle is opened, so that links.initial has the link by the time the bundle's
    // code asks. With a listener present it stays as it was, since the listener is told directly.
    if (!linkListeners.size) firstLink = url;
    // bringUp closes what lies over the root and answers false when the root isn't open; only then
    // is it opened, marked as coming from a link.
    if (!screens.bringUp(root)) void open(root, { isDeeplink: true });
    linkListeners.forEach((listener) => listener(url));
  };

  // Taken before the replacement below, which would otherwise call itself for every other address.
  const openWindow = window.open.bind(window);
  window.open = (url, ...rest) => {
    if (!String(url).startsWith('whatsapp:')) return openWindow(url, ...rest);
    openWhatsApp(String(url), desk.choice, openLink);
    return null;
  };

  // In place before the first bundle is asked for at the end of this function, so bundle code
  // finds it from its first line on.
  globalThis.tavrenoHost = {
    os: desk.os,
    osRelease: OS_RELEASE[desk.os],
    build: APPS[desk.choice('app')] ?? {},
    device: { ...DEVICE, version: config.VERSION_NAME },
    nativeModules: createNativeModules(desk, {
      navigate: later(navigate),
      close: later(screens.close),
      openOwn: later((title: string) => openOwn(title)),
      openLink: later(openLink),
      resizeModal: later(screens.resizeModal),
      onMessage: (listener) => {
        messageListeners.add(listener);
        return () => messageListeners.delete(listener);
      },
    }),
    links: {
      initial: () => firstLink,
      onLink: (listener) => {
        linkListeners.add(listener);
        return () => linkListeners.delete(listener);
      },
      follow: (url) => followShort(url, desk.choice),
    },
  };

  const note = (method: string, reason: unknown): void =>
    desk.record({
      module: 'Script',
      method,
      args: [reason instanceof Error ? reason.stack : String(reason)],
    });
  // The browser gives some errors only as a message, with no error object; the message is then
  // what gets noted.
  window.addEventListener('error', ({ error, message }) => {
    note('error', error ?? message);
    // A root that throws while it draws is taken down whole: say so in place of a blank screen.
    setTimeout(() => {
      // Only a screen without any child counts as empty, so one that still shows its splash or its
      // content is left alone.
      for (const blank of document.querySelectorAll('.screen:empty')) blank.append(problem(message));
    });
  });
  window.addEventListener('unhandledrejection', ({ reason }) => note('unhandledRejection', reason));

  desk.connect({
    open: (root, props, kept) => {
      screens.closeAll();
      void open(root, props, kept);
    },
    place: () => {
      // The home screen isn't on the stack and a native screen has no root, so in both cases the
      // answer is undefined.
      const { root, props = {}, kept } = screens.top() ?? {};
      // Until the navigator has drawn, it has no screens to tell of. The ones still waiting in
      // kept are answered then, so a restart in the middle of loading doesn't lose them.
      const opened = keptScreens(globalThis.tavrenoApp?.openScreens());
      return root ? { root, props, screens: opened ?? kept } : undefined;
    },
    goHome: screens.closeAll,
    pressBack: screens.pressBack,
    receiveMessage: (text) => {
      messageListeners.forEach((listener) => listener(text));
      return messageListeners.size > 0;
    },
    openLink,
  });
  // The native app loads the shared code at its own start, before anybody opens a bundle.
  loadBundle('common').catch(() => {});
};

/**
 * A page outside a frame is its own parent. Where no desk is found, the notice is all that appears
 * and nothing is started.
 */
const desk = window.parent.tavrenoDesk;
if (desk) start(desk);
else document.body.append(problem('The phone runs in its frame on the host’s page.'));
