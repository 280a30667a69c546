import type { ComponentType } from 'react';
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../shared/state/SellerState';
import type { HomeSectionName } from './sectionOrder';

/** An event’s category, action and label. */
export type SeenEvent = readonly [
  category: string,
  action: string,
  label?: Readonly<Record<string, unknown>>,
];

/** A card of the home. It reads the store by itself: the home knows nothing of it. */
export interface HomeSection {
  readonly isShown: (state: SellerState) => boolean;
  /** Called when the card is first drawn. */
  readonly getComponent: () => ComponentType;
  /** What is told once somebody has seen it. */
  readonly seen?: (state: SellerState) => readonly SeenEvent[];
}

/** A capability’s cards, by the names of their places. */
export type HomeSections = Readonly<Partial<Record<HomeSectionName, HomeSection>>>;

/** One of the banners above an owner’s cards. */
export interface HomeBanner {
  readonly key: string;
  readonly isShown: (state: SellerState) => boolean;
  readonly getComponent: () => ComponentType;
}

/**
 * What opens by itself: one thing in a visit of the home, and only while nothing lies over it. What has to wait isn’t
 * counted as shown.
 */
export interface HomeOpening {
  readonly key: string;
  readonly isDue: (state: SellerState) => boolean;
  /** So long the home has to stand still before, in milliseconds. */
  readonly after?: number;
  /** Opens it, and notes that it was shown. */
  readonly open: () => Dispatchable<SellerState>;
}
