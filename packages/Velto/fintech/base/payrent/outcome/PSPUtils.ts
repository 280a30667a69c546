/*
 * Turns the raw answer about tiles into `PSPTile` records, picks out the config values that tiles
 * use, and writes such values into their texts. What `filterPSPTilesConfigs` returns is the
 * `config` that `checkAndReplacePSPTilesValue` takes. `trackAmountOff` works on the raw answer,
 * with its nested `tile`, and not on the formatted records.
 */
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { getNextMonth } from '@tavreno/common/shared/dates/currentTime';
import { getNosOfDaysLeftForMonth } from '@tavreno/common/shared/dates/dateDifferences';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { trackEvent } from '../../shared/analytics';
import type { ConfigGroups } from '../../shell/state/PocConfigActions';
import { EA, EC } from '../shared/payRentEvents';
import type { PayrentState } from '../state/PayrentState';
import { POCSelectors } from '../state/POCSelectors';
import type { ConvFee } from '../state/pocTypes';
import type { PSPTile } from './PSPActions';

const PSPTiles = {
  actionTypes: { modal: 'Modal', redirection: 'Redirection', whatsapp: 'Whatsapp' },
  actionValues: {
    tnc: 'TnC',
    duruvoZivo: 'Duruvo Zivo',
    referral: 'Referral',
    pocURL: `${buildConfig.WEBSITE_ORIGIN}/velto/pay-rent`,
  },
} as const;

const TILE_NAMES = { payAgain: 'Pay Again Next Month' } as const;

/**
 * Whatever isn't an array counts as an empty list, so callers can map and filter without checking.
 */
const listOf = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

/**
 * An entry without a tile id is dropped, since the key is built from it: id 7 gives `tile7`. Only
 * a literal `true` makes a tile active. When a placeholder key occurs twice, the later value wins.
 * The order of the answer is kept; `priority` is only carried along.
 */
const formatPSPTiles = (tiles: unknown): PSPTile[] =>
  listOf(tiles)
    .map(({ tile, placeholders }) => ({ tile: fieldsOf(tile), placeholders: listOf(placeholders) }))
    .filter(({ tile }) => tile.id != null)
    .map(({ tile, placeholders }) => ({
      key: `tile${String(tile.id)}`,
      tileName: textOf(tile.tileName),
      priority: numberOf(tile.priority),
      isActive: tile.isActive === true,
      actionType: textOf(tile.actionType),
      actionValue: textOf(tile.actionValue),
      offerPlaceHolders: Object.fromEntries(placeholders.map(({ key, value }) => [String(key), value])),
    }));

const filterPSPTilesConfigs = (groups?: ConfigGroups | null): AnswerFields => ({
  NextMonthDiscount: groups?.Discount?.NextMonthDiscount,
  MaxReferrerCashbackValue: groups?.ReferralConfig?.MaxReferrerCashbackValue,
});

/** What the fee subscription saves, as far as a payment knows it. */
interface Subscription {
  /** Percent of the fee. */
  readonly discount?: number;
  readonly totalSavings?: number;
}

const SUBSCRIPTION_DISCOUNT = 2;
const USUAL_PERCENT = 7;

/** Writes the numbers into a tile's text. A value of 0 promises nothing: then the usual one stands there. */
const checkAndReplacePSPTilesValue = (
  text = '',
  config: AnswerFields = {},
  fee?: Partial<ConvFee> | null,
  subscription?: Subscription | null,
): string => {
  // Stays 0 when the payment had no discount with this id.
  const saved = fee?.discounts?.appliedDiscounts?.find(({ id }) => id === SUBSCRIPTION_DISCOUNT)?.amount ?? 0;
  // Rounded up to whole rupees: a fee of 250 at 7 percent is 17.5 and becomes 18. The usual
  // percentage steps in only for a missing discount; a discount of 0 gives 0.
  const missed = Math.ceil(((fee?.chargeInRupees ?? 0) * (subscription?.discount ?? USUAL_PERCENT)) / 100);
  const values: Readonly<Record<string, unknown>> = {
    '{MaxReferrerCashbackValue}': config.MaxReferrerCashbackValue || 300,
    '{NextMonthDiscount}': config.NextMonthDiscount || 200,
    '{DuruvoZivoDiscount}': saved,
    '{DuruvoZivoMissedDiscount}': missed,
    '{DuruvoZivoTotalDiscount}': (subscription?.totalSavings ?? 0) + saved,
    '{NextMonth}': config.NextMonth || getNextMonth(),
    '{NextMonthStartsInDays}': config.NextMonthStartInDays || getNosOfDaysLeftForMonth(),
  };
  // Each mark is replaced wherever it occurs, so `Save {DuruvoZivoMissedDiscount}` becomes `Save
  // 18` when 18 was missed. A mark without an entry above stays in the text as it is.
  return Object.entries(values).reduce(
    (filled, [mark, value]) => filled.replaceAll(mark, String(value)),
    text,
  );
};

const flag = (isSet: boolean): string => (isSet ? '1' : '0');

/** Whether the next payment was offered cheaper, and whether this one was. */
const trackAmountOff = (tiles: unknown, state: PayrentState): void => {
  // Goes by the tile's name alone; whether the tile is active plays no part.
  const isOffered = listOf(tiles).some(({ tile }) => fieldsOf(tile).tileName === TILE_NAMES.payAgain);
  trackEvent(EC.TRANSACTION_SUCCESS_PAGE, EA.AMOUNT_OFF_ELIGIBILITY, {
    '200_off_eligible': flag(isOffered),
    '200_off_used': flag(POCSelectors.getNextMonthOffUsed(state)),
  });
};

export const PSPUtils = {
  PSPTiles,
  TILE_NAMES,
  formatPSPTiles,
  filterPSPTilesConfigs,
  checkAndReplacePSPTilesValue,
  trackAmountOff,
};
