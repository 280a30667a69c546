/*
 * Gives each quick link its title and icon, keyed by the values of `insuranceDetailModalKeys`. The
 * `Record` over `QuickLinkKey` makes the type check fail for a key that has no entry here.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import UserRound from 'lucide-react-native/icons/user-round';
import type { ComponentType } from 'react';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { insuranceDetailModalKeys as keys, policyStrings, type QuickLinkKey } from './policyStrings';

interface QuickLinkLook {
  readonly title: string;
  /**
   * A component, not an element, so whoever draws it sets colour and size. The capital letter
   * matters: JSX takes a lower-case tag for a built-in element.
   */
  readonly Icon: ComponentType<{ color?: string; size?: number }>;
}

/** In their order. */
export const QUICK_LINKS: Readonly<Record<QuickLinkKey, QuickLinkLook>> = {
  [keys.BENEFITS]: { title: 'Benefits', Icon: BadgeCheck },
  [keys.RAISE_CLAIM]: { title: policyStrings.RAISE_A_CLAIM, Icon: HandCoins },
  [keys.TRANSACTION_STATUS]: { title: 'Transaction status', Icon: ReceiptText },
  [keys.PERSONAL_DETAILS]: { title: otherServicesStrings.personalDetails, Icon: UserRound },
  [keys.FAQ]: { title: otherServicesStrings.FAQs, Icon: CircleQuestionMark },
};
