import type { ComponentType } from 'react';
import { Keyboard } from 'react-native';

/** What a page was opened with. */
export type PageParams = Readonly<Record<string, unknown>>;

/** A page that stands in the stack. */
export interface OpenPage {
  /** Its own, also when the same page stands there twice. */
  readonly key: string;
  /** Absent for the first page of the list. */
  readonly name?: string;
  readonly params?: PageParams;
}

/** It serves the stack for as long as that is open: a late call says nothing to the next one. */
export interface PageNavigation {
  /** Shows a page on top. One that is there already gets the new parameters. */
  navigate(name: string, params?: object): void;
  /** Takes the top page away. Without another page the stack closes. */
  goBack(): void;
  getState(): { readonly routes: readonly OpenPage[] };
  /** Takes all pages away. */
  close(): void;
}

export interface PageProps {
  navigation: PageNavigation;
  /** Its own place in the stack. */
  routes: Omit<OpenPage, 'key'>;
}

export interface PageEntry {
  name: string;
  component: ComponentType<PageProps>;
  /** It covers the page beneath only in part, and brings its own way in: see `PageSheet`. */
  isSheet?: boolean;
}

export interface ShownPage extends OpenPage {
  readonly navigation: PageNavigation;
  /** It slides out. */
  readonly isLeaving?: boolean;
}

/** Closes the stack that a page stands in, whatever lies on top. */
export const goBackFromStack = (navigation: Pick<PageNavigation, 'close'>): void => navigation.close();

/** One stack of pages over the app. A `CheckoutModalPager` draws it; without one it waits for it. */
export const createModalStack = () => {
  let pages: readonly ShownPage[] = [];
  let count = 0;
  const listeners = new Set<() => void>();

  const show = (next: readonly ShownPage[]): void => {
    pages = next;
    listeners.forEach((listener) => listener());
  };

  const createNavigation = (): PageNavigation => {
    const own = () => pages.filter((page) => page.navigation === navigation && !page.isLeaving);
    const navigation: PageNavigation = {
      navigate: (name, params) => {
        const top = own().at(-1);
        if (!top) return;
        Keyboard.dismiss();
        const given = params as PageParams | undefined;
        if (top.name === name)
          show(pages.map((page) => (page === top ? { ...page, params: given ?? page.params } : page)));
        else show([...pages, { key: String((count += 1)), name, params: given, navigation }]);
      },
      goBack: () => {
        const top = own().at(-1);
        if (!top) return;
        Keyboard.dismiss();
        show(pages.map((page) => (page === top ? { ...page, isLeaving: true } : page)));
      },
      getState: () => ({ routes: own() }),
      close: () => {
        const top = own().at(-1);
        if (!top) return;
        Keyboard.dismiss();
        // What it covers goes unseen.
        show([{ ...top, isLeaving: true }]);
      },
    };
    return navigation;
  };

  return {
    /** Opens the stack on a page, by default the first of its list. What was open before gives way. */
    openModalNavigator: (name?: string, params?: object): void =>
      show([
        {
          key: String((count += 1)),
          name,
          params: params as PageParams | undefined,
          navigation: createNavigation(),
        },
      ]),
    // For the pager.
    getPages: () => pages,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** What drew it is gone, and with it whoever saw it. */
    drop: (): void => {
      if (pages.length > 0) show([]);
    },
    /** The page is out of sight. */
    gone: (key: string): void => show(pages.filter((page) => page.key !== key)),
  };
};

export type ModalStack = ReturnType<typeof createModalStack>;
