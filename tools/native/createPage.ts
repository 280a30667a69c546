/**
 * Imitates just enough of a browser's page for scripts to build a tree of elements and for the
 * texts in it to be read back. `createPage` makes the globals, and the elements that its document
 * creates are `PageElement`s, which keep their children and parent in step as they move. Layout,
 * events and media queries get fixed or empty answers. Storage works in memory, and reading it
 * calls `onRead`.
 */
const nothing = (): undefined => undefined;

/**
 * One box serves for every element, the screen and the window's inner size, so whatever is
 * measured fills the window.
 */
const BOX = { x: 0, y: 0, top: 0, left: 0, right: 360, bottom: 640, width: 360, height: 640 };

const createSheet = () => {
  const cssRules: object[] = [];
  const insertRule = (cssText: string, place = 0): number => {
    // Without a place a rule goes to the front. Each rule has its own `cssRules`, but inserting
    // into a rule does nothing.
    cssRules.splice(place, 0, { cssText, cssRules: [], insertRule: nothing });
    return place;
  };
  return { cssRules, insertRule };
};

/** As much of an element as it takes to draw into it. */
export class PageElement {
  readonly namespaceURI = 'http://www.w3.org/1999/xhtml';
  readonly style = { setProperty: nothing };
  readonly sheet = createSheet();
  childNodes: PageElement[] = [];
  parentNode: PageElement | undefined;

  constructor(
    readonly ownerDocument: object,
    /** In capitals. */
    readonly nodeName: string,
    public nodeValue = '',
    readonly nodeType = 1,
  ) {}

  get tagName(): string {
    return this.nodeName;
  }
  get firstChild(): PageElement | undefined {
    return this.childNodes[0];
  }
  get textContent(): string {
    // Unlike in a browser, pieces are joined by a space: text nodes `a` and `b` give `a b`.
    return [this.nodeValue, ...this.childNodes.map((child) => child.textContent)].filter(Boolean).join(' ');
  }
  set textContent(text: string) {
    this.childNodes = [];
    this.nodeValue = text;
  }
  insertBefore(child: PageElement, next?: PageElement): void {
    // The child leaves its old parent before the place is looked up, because both parents may be
    // the same. Moving `a` before `c` in `[a, b, c]` first leaves `[b, c]`, so the place is 1 and
    // the result `[b, a, c]`. With the place found beforehand, 2, it would end up last.
    child.parentNode?.removeChild(child);
    child.parentNode = this;
    const place = next ? this.childNodes.indexOf(next) : this.childNodes.length;
    this.childNodes.splice(place, 0, child);
  }
  appendChild(child: PageElement): void {
    this.insertBefore(child);
  }
  append(child: PageElement): void {
    this.insertBefore(child);
  }
  removeChild(child: PageElement): void {
    this.childNodes = this.childNodes.filter((one) => one !== child);
    child.parentNode = undefined;
  }
  getBoundingClientRect(): typeof BOX {
    return BOX;
  }
  getRootNode(): object {
    return this.ownerDocument;
  }
  querySelectorAll = (): [] => [];
}

/** They change nothing that a look at the texts would show. */
const QUIET_METHODS =
  'addEventListener blur click closest contains focus getAttribute hasAttribute matches removeAttribute ' +
  'removeEventListener scrollIntoView scrollTo select setAttribute setSelectionRange';
// They sit on the prototype, so all elements share them, and each answers undefined, even
// `getAttribute` and `matches`.
for (const name of QUIET_METHODS.split(' ')) Reflect.set(PageElement.prototype, name, nothing);

/** Also stands for kinds of elements that a page doesn't have. */
class Observer {
  /**
   * No element created here is an instance of this class, so `instanceof` checks against the
   * element kinds it stands for are false.
   */
  observe = nothing;
  unobserve = nothing;
  disconnect = nothing;
}

/** What a browser offers to the scripts of a page, without showing anything. */
export const createPage = (onRead: () => void) => {
  const listening = { addEventListener: nothing, removeEventListener: nothing };
  const document: Record<string, unknown> = {
    ...listening,
    nodeType: 9,
    createElement: (name: string) => new PageElement(document, name.toUpperCase()),
    createElementNS: (_space: string, name: string) => new PageElement(document, name.toUpperCase()),
    createTextNode: (text: string) => new PageElement(document, '#text', text, 3),
    getElementById: () => null,
    querySelectorAll: () => [],
  };
  // These need the finished document object as their owner, so they can't be part of the literal
  // above.
  for (const name of ['documentElement', 'head', 'body']) document[name] = new PageElement(document, name);
  document.activeElement = document.body;
  const stored = new Map<string, string>();
  return {
    ...listening,
    document,
    location: new URL('http://localhost/'),
    history: { state: null, pushState: nothing, replaceState: nothing },
    navigator: { userAgent: '', onLine: true },
    screen: BOX,
    innerWidth: BOX.width,
    innerHeight: BOX.height,
    localStorage: {
      // Reports the read even if nothing is stored under the name, since the absence is an answer
      // that may change too. Writing and removing report nothing.
      getItem: (name: string) => {
        onRead();
        return stored.get(name) ?? null;
      },
      setItem: (name: string, value: string) => void stored.set(name, value),
      removeItem: (name: string) => void stored.delete(name),
    },
    matchMedia: () => ({ ...listening, matches: false }),
    getComputedStyle: () => ({ getPropertyValue: () => '' }),
    ResizeObserver: Observer,
    IntersectionObserver: Observer,
    MutationObserver: Observer,
    Element: PageElement,
    HTMLElement: PageElement,
    HTMLIFrameElement: Observer,
    ShadowRoot: Observer,
  };
};
