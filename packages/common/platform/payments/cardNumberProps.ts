import type { Ref } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { CardNumberElement } from './CashfreeSdk';

/** All that the gateway's field tells of the number in it. */
export interface CardNumberReport {
  isFocused: boolean;
  isEmpty: boolean;
  isValid: boolean;
  /** The six that name the card's issuer. Empty until they are there. */
  firstDigits: string;
}

export interface CashfreeCardNumberProps {
  /** What a screen reader calls the field. */
  name: string;
  /** The payment for which the number is typed. */
  sessionId: string;
  editable?: boolean;
  onReport: (report: CardNumberReport) => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
  ref?: Ref<CardNumberElement>;
}
