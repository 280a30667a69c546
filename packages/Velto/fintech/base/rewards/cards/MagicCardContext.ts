import { createContext, use, type RefObject } from 'react';
import type { LayoutRectangle, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface ScrollCoords {
  readonly isScrollY: number;
  readonly y_positive: number;
  /** Scrolled to here, the page has the folded card in its middle. */
  readonly y_negative: number;
}

/** What scrolls: a scroll view, by what is used of it. */
export interface ScrollTarget {
  scrollTo: (place: { y: number; animated: boolean }) => void;
  scrollToEnd: () => void;
}

/** What the page and the card share of a reveal. */
export interface MagicCard {
  readonly isDarkTheme: boolean;
  readonly scrollListRef: RefObject<ScrollTarget | null>;
  readonly scrollContentRef: RefObject<View | null>;
  readonly scrollContentHeight: RefObject<Partial<LayoutRectangle>>;
  readonly scrollYUpMoveOffset: RefObject<number>;
  readonly mainViewLayout: SharedValue<LayoutRectangle | null>;
  readonly magicCardLayout: SharedValue<LayoutRectangle | null>;
  readonly scrollCoords: SharedValue<ScrollCoords>;

  /** The page steps back, from 0 to 1. */
  readonly blackOverlayValue: SharedValue<number>;
  readonly lightLottieValue: SharedValue<number>;
  readonly blastParticalLottieValue: SharedValue<number>;
  readonly coinCardHt: SharedValue<number>;
  readonly cardCoinScale: SharedValue<number>;
  readonly particleState: SharedValue<number>;
  /** The shown card's way from the middle of the screen, at 0, to its place on the page. */
  readonly magicCardTargetPosition: SharedValue<number>;
  /** Of the card on the page. */
  readonly originalCardScale: SharedValue<number>;

  /** The card is shown over the page. */
  readonly toggleSplash: boolean;
  readonly setToggleSplash: (isShown: boolean) => void;
  /** Rupees. */
  readonly cashbackAmount: number;
  readonly setCashbackAmount: (amount: number) => void;

  readonly scrollValuesCalculate: () => void;
  readonly resetValues: () => void;
}

export const MagicCardContext = createContext<MagicCard | null>(null);

export const useMagicCardContext = (): MagicCard => {
  const card = use(MagicCardContext);
  if (!card) throw new Error('A coin card needs a MagicCardProvider around its page');
  return card;
};
