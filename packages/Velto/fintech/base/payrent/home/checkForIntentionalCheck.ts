/*
 * Decides whether a banner about a rent payment is shown, and what it says. It is hidden when the
 * payment was dismissed, falls outside the time limits or has a status not listed in ON_ITS_WAY.
 * Otherwise the payout time picks the message: with the time left while the payout is ahead,
 * without it from then on.
 */
import { orderPayoutStatus, orderStatus } from '@tavreno/common/shared/constants/orderTypes';
import { getDiffInHrMnTime } from '@tavreno/common/shared/dates/formatTime';
import { instant, type TimeValue } from '@tavreno/common/shared/dates/instant';
import { HOME_IMAGES } from './HOME_IMAGES';

type Id = number | string;

interface PaidRent {
  readonly order: {
    readonly id: Id;
    readonly status: string;
    readonly createdAt: TimeValue;
    /** When the payee's money leaves, or left. */
    readonly payoutCreationTime: TimeValue;
  };
}

interface BannerConfig {
  readonly unintentionalMsg?: string;
  readonly intentionalMsg?: string;
  /** In minutes: how old a payment is at least … */
  readonly minTimeLimit?: number;
  /** … and how long after its payout it is still spoken of. */
  readonly maxTimeLimit?: number;
  /**
   * Counts only for the payment with this id, so dismissing one banner doesn't silence the next
   * payment's.
   */
  readonly lastTransaction?: { readonly id?: Id; readonly isCrossClicked?: boolean };
}

interface Banner<Item> {
  readonly id: Id | undefined;
  readonly isHide: boolean;
  readonly item: Item | null;
  readonly message: string;
  /** The payout waits as it should. */
  readonly isIntentionalMessage: boolean;
  readonly isCrossClicked: boolean | undefined;
  readonly icon?: number;
  readonly highlightMessagePart?: string;
}

const ON_ITS_WAY: readonly string[] = [orderPayoutStatus.PAYOUT_INITIATED, orderStatus.PAYMENT_SUCCESSFUL];

/**
 * Negative while the time is still ahead.
 */
const minutesSince = (time: TimeValue): number => (Date.now() - instant(time).valueOf()) / 60_000;

/** What to say about the last rent payment, whose money hasn't reached its payee yet. */
export const checkForIntentionalCheck = <Item extends PaidRent>(
  item: Item,
  config: BannerConfig = {},
): Banner<Item> => {
  const { minTimeLimit = 0, maxTimeLimit = 0, lastTransaction: { id: lastId, isCrossClicked } = {} } = config;
  const { id, status, createdAt, payoutCreationTime } = item.order;
  const sincePayout = minutesSince(payoutCreationTime);

  // Compared as strings, since an id may be a number or text: 7 and "7" are the same payment.
  const isDismissed = isCrossClicked === true && String(id) === String(lastId);
  // With limits of 30 and 120 a payment shows from an age of 30 minutes, and until just before 120
  // minutes after its payout. The default maximum of 0 hides it once the payout is due.
  const isTimely = minutesSince(createdAt) >= minTimeLimit && (sincePayout < 0 || sincePayout < maxTimeLimit);
  if (isDismissed || !isTimely || !ON_ITS_WAY.includes(status))
    return { id: lastId, isHide: true, item: null, message: '', isIntentionalMessage: false, isCrossClicked };

  const shown = { id, isHide: false, item, isCrossClicked };
  // Exactly 0 already counts as due, so below this branch there is still time left to show.
  if (sincePayout >= 0)
    return {
      ...shown,
      message: config.unintentionalMsg ?? '',
      isIntentionalMessage: false,
      icon: HOME_IMAGES.getUnintentionalIcon,
    };
  const timeLeft = getDiffInHrMnTime(Date.now(), payoutCreationTime);
  return {
    ...shown,
    message: `${config.intentionalMsg ?? ''} ${timeLeft}`,
    highlightMessagePart: timeLeft,
    isIntentionalMessage: true,
    icon: HOME_IMAGES.getPendingLastTranIcon,
  };
};
