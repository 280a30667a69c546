import type { ImageSourcePropType } from 'react-native';
import { COMMON_ICONS } from '../../../ui/images/COMMON_ICONS';
import { lengthWithGaps } from '../cardRules';
import type { CardErrors, CardInfo, CardInfoMap } from './checkoutState';
import { cardErrorStrings } from './checkoutStrings';

/** Characters of a number, as long as its network's length isn't known. */
export const DEFAULT_CARD_LENGTH = 24;
const LENGTH_OF_KNOWN_CARD = 25;

/** So many first digits say whose card it is. */
export const ISSUER = 6;

const hasAnswer = (info: CardInfo | undefined): boolean => info !== undefined && !info.isErrorResult;

/**
 * Whether anything is known of a card, and under which of its first digits. A strict asker has no use for what was
 * noted after a failure.
 */
export const checkCardNumberForIIN = (
  known: CardInfoMap,
  digits: string,
  isStrict = false,
): { isExist: boolean; cardNo: string } => {
  const isKnown = (cardNo: string): boolean =>
    Object.hasOwn(known, cardNo) && (!isStrict || hasAnswer(known[cardNo]));
  for (let count = ISSUER; count <= digits.length; count += 1) {
    const cardNo = digits.slice(0, count);
    if (isKnown(cardNo)) return { isExist: true, cardNo };
  }
  return { isExist: false, cardNo: digits };
};

export const getRespectiveIinObject = (cardNo: string, info: CardInfo): CardInfoMap => ({ [cardNo]: info });

export const getFormattedCardLength = lengthWithGaps;

export interface CardBrand {
  /** The first digits that gave it away. */
  cardNumber: string;
  isExist: boolean;
  /** Its network. */
  cardType?: string;
  logoUrl?: string;
  logo: ImageSourcePropType;
  cardLength?: number;
  recurringAvailable?: boolean;
}

/** What is known of the card whose number is being typed. */
export const useIInIcon = (cardNumber = '', known: CardInfoMap = {}): CardBrand => {
  const digits = cardNumber.replace(/\s/g, '');
  const answered = checkCardNumberForIIN(known, digits, true);
  const { isExist, cardNo } = answered.isExist ? answered : checkCardNumberForIIN(known, digits);
  const info = known[cardNo];
  if (!isExist || !info) return { cardNumber: '', isExist: false, logo: COMMON_ICONS.defultBankLogo };
  return {
    cardNumber: cardNo,
    isExist: true,
    cardType: info.network,
    logoUrl: info.network_icon,
    logo: info.network_icon ? { uri: info.network_icon } : COMMON_ICONS.defultBankLogo,
    cardLength: info.cardLength ?? LENGTH_OF_KNOWN_CARD,
    recurringAvailable: info.recurring?.available,
  };
};

/** What stands under the number. A payment that repeats itself needs a card that can. */
export const getErrorForCard = (
  subscriptionId = '',
  errors: CardErrors = {},
  { recurringAvailable }: Partial<CardBrand> = {},
  cardNumber = '',
): string =>
  cardNumber && subscriptionId && !recurringAvailable
    ? cardErrorStrings.notSupportRecurring
    : (errors.cardNo ?? '');
