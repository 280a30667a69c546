import type { Ref } from 'react';

export interface PageHandle {
  /** Goes back within the page. Answers false where it has got no further than its start. */
  goBack: () => boolean;
}

export interface PageFrameProps {
  ref?: Ref<PageHandle>;
  url?: string;
  /** The page itself, in place of its address. */
  html?: string;
  /** Takes the page's links: then it leads nowhere by itself. */
  onLink?: (address: string) => void;
  /** Told of each address to which the page goes, perhaps more than once. */
  onAddress?: (address: string) => void;
  /**
   * Which addresses it may go to, beside what no web page may. A browser's frame can't be held back: there `onAddress` is
   * told of such a page once it is there.
   */
  mayOpen?: (address: string) => boolean;
  /** The first page is there. */
  onLoaded?: () => void;
  /** Takes the place of the notice that a page didn't load. A browser doesn't tell. */
  onFailed?: () => void;
  /** Nothing of it is kept: neither cookies nor pictures, nor what was typed. */
  incognito?: boolean;
  runsScripts?: boolean;

  // Only for pages of our own sites, also where one has led to another site's.
  /** Runs before each page's own scripts. */
  setUp?: string;
  /** Go with the first request. */
  headers?: Readonly<Record<string, string>>;
  /** What a page tells the app, through `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /** It may ask where the phone is. */
  knowsPosition?: boolean;
}
