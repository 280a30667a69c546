/*
 * Reads the back end's monetization cards into records whose fields are filled in, so that the
 * components needn't check raw answers. The selector takes the raw list from the dashboard cards,
 * passes each through `readItem`, and drops those that end up without a key. `readItem` relies on
 * the smaller readers for packages, points and descriptions, and falls back on the words kept per
 * theme where a card brings none. Since the selector is memoized, the same raw list gives back the
 * same array.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  fieldsOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const {
  MONETIZATION_THEME_FESTIVE,
  MONETIZATION_THEME_MILESTONE,
  MONETIZATION_THEME_PROMO,
  MONETIZATION_THEME_WARN,
  RENEW_NOW,
} = SELLER_CONSTANTS;

export interface MonetizationPoint {
  /** HTML. */
  readonly text: string;
  /** The name of its icon. */
  readonly cls: string;
}

/** A package, and what it does for a seller. */
export interface MonetizationPackage {
  readonly title: string;
  readonly points: readonly MonetizationPoint[];
  readonly action: { readonly key: string; readonly label: string };
}

/** A card with which the back end offers something to a paying seller. */
export interface MonetizationItem {
  readonly key: string;
  readonly theme: string;
  readonly title: string;
  readonly subtitle: string;
  /**
   * True only for a list with something in it: `offers: 'none'` counts as no offers.
   */
  readonly hasOffers: boolean;
  readonly isFestive: boolean;
  readonly packages: readonly MonetizationPackage[];
  /** The words of a milestone. "{}" stands for the label. */
  readonly description: { readonly text: string; readonly label: string };
  /**
   * True unless the back end says exactly `false`, so a card that leaves it out can be pressed.
   */
  readonly clickable: boolean;
  readonly backgroundColor: string | undefined;
}

/** What a card says that comes without words of its own. */
const DEFAULTS: Readonly<Record<string, { title: string; packages: readonly MonetizationPackage[] }>> = {
  [MONETIZATION_THEME_PROMO]: {
    title: 'More from your package',
    packages: [
      {
        title: '',
        points: [{ text: 'A better place for your listings', cls: '' }],
        action: { key: '', label: 'See more' },
      },
    ],
  },
  [MONETIZATION_THEME_WARN]: {
    title: 'Your package needs you',
    packages: [
      {
        title: '',
        points: [{ text: 'Renew it, and your listings keep their place', cls: '' }],
        action: { key: '', label: RENEW_NOW },
      },
    ],
  },
  [MONETIZATION_THEME_MILESTONE]: { title: 'Well done', packages: [] },
};
const DEFAULT_DESCRIPTION = { text: 'See what {} has brought you.', label: 'your package' };

/**
 * Anything but an array counts as empty, so the readers can index and map without a check.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/**
 * A point comes as a bare string or as a record. 'A' becomes `{ text: 'A', cls: '' }`, and the
 * empty `cls` leaves the choice of icon to whoever draws it.
 */
const readPoint = (point: unknown): MonetizationPoint =>
  typeof point === 'string'
    ? { text: point, cls: '' }
    : { text: textOf(fieldsOf(point).text), cls: textOf(fieldsOf(point).cls) };

/**
 * Only the first action is kept. Without any, `fieldsOf` gets undefined, and key and label are
 * read from what it makes of that.
 */
const readPackage = ({ title, points, actions }: AnswerFields): MonetizationPackage => {
  const { key, label } = fieldsOf(listOf(actions)[0]);
  return {
    title: textOf(title),
    points: listOf(points).map(readPoint),
    action: { key: textOf(key), label: textOf(label) },
  };
};

/**
 * The default stands in only for a description that is absent or null. One that is there but
 * incomplete is read as it is, and isn't mixed with the default words.
 */
const readDescription = (description: unknown): MonetizationItem['description'] => {
  if (description === undefined || description === null) return DEFAULT_DESCRIPTION;
  const { text, placeholders } = fieldsOf(description);
  return { text: textOf(text), label: textOf(fieldsOf(listOf(placeholders)[0]).label) };
};

const readItem = (item: AnswerFields): MonetizationItem => {
  const theme = textOf(item.theme);
  // Undefined for a theme without an entry, which then gets an empty title and no packages. An
  // empty title takes the default, but packages take it only when `dataPoints` isn't an array: an
  // empty array stays empty.
  const defaults = DEFAULTS[theme];
  const offers = listOf(item.offers);
  return {
    key: textOf(item.key),
    theme,
    title: textOf(item.title) || (defaults?.title ?? ''),
    subtitle: textOf(item.subtitle),
    hasOffers: offers.length > 0,
    isFestive: fieldsOf(offers[0]).offerType === MONETIZATION_THEME_FESTIVE,
    packages: Array.isArray(item.dataPoints)
      ? recordsOf(item.dataPoints).map(readPackage)
      : (defaults?.packages ?? []),
    description: readDescription(item.description),
    clickable: item.clickable !== false,
    backgroundColor: textOf(fieldsOf(item.containerStyle).backgroundColor) || undefined,
  };
};

/** Those without a name aren’t shown. */
export const getMonetization = createSelector(
  [
    (state: Parameters<typeof HomeSelectors.getDashboardCards>[0]) =>
      HomeSelectors.getDashboardCards(state).monetization,
  ],
  (monetization): readonly MonetizationItem[] => monetization.map(readItem).filter(({ key }) => key !== ''),
);
