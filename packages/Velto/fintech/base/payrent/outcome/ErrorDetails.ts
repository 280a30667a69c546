/*
 * Describes, for each way a payment can end without success, the icon, colour role, texts, buttons
 * and event names to use. `pending` and `failed` hold what several endings share; an entry spreads
 * one of them first and then sets its own fields, so the order within an entry matters. The table
 * is keyed by PaymentErrorType, so a new type doesn't compile until it has an entry.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Landmark from 'lucide-react-native/icons/landmark';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { ComponentType } from 'react';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { Roles } from '@tavreno/common/ui/theme/roles';
import type { PaymentErrorType } from '../payrentRoutes';
import { outcomeEvents as events } from './outcomeEvents';

/**
 * Icon, tone, title, subtitle and event are needed for every ending. The rest is optional:
 * NETWORK_ERROR, for one, says nothing of money.
 */
export interface ErrorDetail {
  /**
   * The component itself, not a drawn element, so whoever shows it sets the colour and size.
   */
  readonly icon: ComponentType<{ color: string; size: number }>;
  /**
   * The name of a colour role, not a colour, so that it can be looked up in the current theme.
   * `Pick` ties the three names to Roles: a renamed role fails to compile here.
   */
  readonly tone: keyof Pick<Roles, 'danger' | 'accent' | 'quiet'>;
  /**
   * Entries that spread a shared part keep its title, so TRANSACTION_RETURNED is also headed as a
   * failed payment and differs in the texts below.
   */
  readonly title: string;
  /** What next? It is also the subject of a question to our support. */
  readonly subTitle: string;
  /** Was money taken? It stays when a caller has a subtitle of its own. */
  readonly money?: string;
  /**
   * Set where the payer may have to name the payment to the support: while it is pending, in
   * TRANSACTION_FAILED_TM and in TRANSACTION_REQUEST.
   */
  readonly showTransactionId?: boolean;
  /**
   * Its wording follows what the button is for: a pending payment offers to check again, not to
   * pay again. TRANSACTION_PENDING_TM and TRANSACTION_REQUEST have none.
   */
  readonly retryText?: string;
  /**
   * A way out that doesn't retry. In TRANSACTION_PENDING_TM it is the only button text, and leads
   * to the transactions that its subtitle speaks of.
   */
  readonly secondaryButtonText?: string;
  /** The support has a place of its own. Else a small link leads there. */
  readonly showHelp?: boolean;
  /** It comes before the other buttons. */
  readonly asksFirst?: boolean;
  /**
   * The names to report with: the category, the event for being shown and the one for a press on
   * support. They are kept per ending because the same step is named differently in a popup and on
   * a screen.
   */
  readonly event: { readonly category: string; readonly shown: string; readonly supportClick: string };
}

/**
 * The two ways out of a pending payment: home for TRANSACTION_PENDING, the transactions for
 * TRANSACTION_PENDING_TM.
 */
const { goToHome, goToMyTransactions } = otherServicesStrings;

/**
 * Has no subtitle and no event, so an entry that spreads it must add both to compile. `as const`
 * keeps the tone as the literal 'accent'; as a plain string it wouldn't fit ErrorDetail.
 * TRANSACTION_PENDING_TM replaces the money text, since there a plan starts instead of a transfer
 * arriving.
 */
const pending = {
  icon: Hourglass,
  tone: 'accent',
  title: 'Your payment isn’t confirmed yet',
  money:
    'Your bank may have taken the money. It is safe: it gets to where you sent it, or comes back to you.',
  showTransactionId: true,
  showHelp: true,
} as const;

/**
 * Lacks only the event. TRANSACTION_RETURNED must override both the subtitle and the money text,
 * because there the bank did take the money and these would say the opposite. Its own fields stand
 * after the spread; placed before it, they would be lost.
 */
const failed = {
  icon: CircleAlert,
  tone: 'danger',
  title: 'Payment failed',
  subTitle: 'Your payment didn’t go through. You can try again, also with another card.',
  money: 'No money was taken. If your bank shows a charge, it comes back by itself.',
  retryText: 'Try again',
} as const;

/** How a payment ended that didn't succeed, and what the payer can do. */
export const ErrorDetails: Readonly<Record<PaymentErrorType, ErrorDetail>> = {
  NETWORK_ERROR: {
    icon: WifiOff,
    tone: 'quiet',
    title: 'You are offline',
    subTitle: 'Check your connection, then try again.',
    retryText: 'Try again',
    secondaryButtonText: 'Not now',
    event: {
      category: events.NETWORK_LOST,
      shown: events.POPUP_SEEN,
      supportClick: events.SUPPORT_SECTION,
    },
  },
  TRANSACTION_PENDING: {
    ...pending,
    subTitle: 'We are waiting for your bank. Please don’t pay again, but check once more in a moment.',
    retryText: 'Check again',
    secondaryButtonText: goToHome,
    event: {
      category: events.STATUS_POPUP,
      shown: events.PENDING_SEEN,
      supportClick: events.PENDING_SUPPORT_CLICKED,
    },
  },
  TRANSACTION_FAILED: {
    ...failed,
    event: {
      category: events.STATUS_POPUP,
      shown: events.FAILURE_SEEN,
      supportClick: events.FAILURE_SUPPORT_CLICKED,
    },
  },
  TRANSACTION_RETURNED: {
    ...failed,
    subTitle: 'Your bank has taken the money, it comes back to you',
    money: 'It can take a few days. Ask us if you don’t see it by then, before you pay again.',
    showHelp: true,
    asksFirst: true,
    event: {
      category: events.STATUS_POPUP,
      shown: events.FAILURE_SEEN,
      supportClick: events.FAILURE_SUPPORT_CLICKED,
    },
  },
  TRANSACTION_PENDING_TM: {
    ...pending,
    money:
      'Your bank may have taken the money. It is safe: your plan starts, or the money comes back to you.',
    subTitle: 'Please don’t pay again. You find the payment among your transactions.',
    secondaryButtonText: goToMyTransactions,
    event: {
      category: events.PENDING_SCREEN,
      shown: events.OPENED,
      supportClick: events.CONTACT_SUPPORT_CLICKED,
    },
  },
  TRANSACTION_FAILED_TM: {
    ...failed,
    showTransactionId: true,
    showHelp: true,
    event: {
      category: events.FAILURE_SCREEN,
      shown: events.OPENED,
      supportClick: events.CONTACT_SUPPORT_CLICKED,
    },
  },
  TRANSACTION_REQUEST: {
    icon: Landmark,
    tone: 'accent',
    title: 'Has the money not arrived?',
    subTitle: 'If your payee is still waiting for it, tell us: we follow it up with the bank.',
    money: 'Your payment has reached us, and is safe.',
    showTransactionId: true,
    showHelp: true,
    event: {
      category: events.ANRY_SCREEN,
      shown: events.OPENED,
      supportClick: events.GET_SUPPORT_CLICKED,
    },
  },
  ACCOUNT_ERROR: {
    icon: CircleAlert,
    tone: 'danger',
    title: 'This payment can’t go on',
    subTitle: API_ERROR_MSG.COMMON_ERROR,
    money: 'No money was taken.',
    retryText: 'OK',
    event: { category: '', shown: '', supportClick: '' },
  },
};
