/*
 * Holds the rules for typing and judging a card, while the text and its errors lie in the checkout
 * state. Each keystroke is cleaned, stored and rid of its old error. Leaving a field judges that
 * field alone, and validate judges all of them before a payment. Both writers save values and
 * errors together, so they read the store afresh to keep what the other fields hold.
 */
import { useDispatch, useStore } from 'react-redux';
import {
  addGaps,
  fieldLengths,
  isCvv,
  isHolderName,
  isUsableExpiry,
  isValidCardNumber,
  removeNonNumber,
  typeExpiry,
} from '../cardRules';
import type { CardValues } from '../variant/checkoutState';
import { cardErrorStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import type { CheckoutRoot } from '../variant/createCheckoutSelectors';
import { validateByConfig, type FieldChecks } from '../variant/validateByConfig';
import { useCheckout } from './useCheckout';

const CHECKS: Required<FieldChecks<CardValues>> = {
  cardNo: { validate: isValidCardNumber, error: cardErrorStrings.cardNoError },
  expiry: { validate: isUsableExpiry, error: cardErrorStrings.expiryError },
  cardHolderName: { validate: isHolderName, error: cardErrorStrings.cardHolderNameError },
  cvv: { validate: isCvv, error: cardErrorStrings.cvvError },
};

/** The card that is being typed. It lies in the checkout for as long as its page is open. */
export const useCardPayment = () => {
  const { actions, selectors } = useCheckoutVariant();
  const dispatch = useDispatch();
  const store = useStore<CheckoutRoot>();
  const { values, errors } = useCheckout('getCardPaymentPreservedValuesAndErrors');
  /** Also what was typed since the page was drawn. */
  const getCard = () => selectors.getCardPaymentPreservedValuesAndErrors(store.getState());

  // Starts from the store and not from the drawn values, or a second change before the next
  // drawing would undo the first.
  const change = (field: keyof CardValues, text: string): void => {
    const card = getCard();
    dispatch(
      actions.saveErrorAndValuesInCardMode({
        values: { ...card.values, [field]: text },
        errors: { ...card.errors, [field]: undefined },
      }),
    );
  };

  const check = async (fields: Partial<typeof CHECKS>): Promise<boolean> => {
    const { isValid, errors: found } = await validateByConfig(getCard().values, fields);
    // Read again, because the payer may have typed while the check was awaited, and the older
    // values would overwrite that.
    const card = getCard();
    // Only the judged fields lose their old errors. If expiry alone is checked and is now right,
    // its error goes and one on cardNo stays.
    const cleared = Object.fromEntries(Object.keys(fields).map((field) => [field, undefined]));
    dispatch(
      actions.saveErrorAndValuesInCardMode({
        values: card.values,
        errors: { ...card.errors, ...cleared, ...found },
      }),
    );
    return isValid;
  };

  return {
    values,
    errors,
    onCardNumberChange: (text: string) => change('cardNo', addGaps(removeNonNumber(text))),
    // Gets the previous text too, so typeExpiry can compare the two.
    onExpiryChange: (text: string) => change('expiry', typeExpiry(text, getCard().values.expiry)),
    // Keeps plain letters and spaces: "Ann3 Lee" becomes "Ann Lee".
    onCardHolderNameChange: (text: string) => change('cardHolderName', text.replace(/[^A-Za-z ]/g, '')),
    onCvvChange: (text: string) => change('cvv', removeNonNumber(text).slice(0, fieldLengths.cvv4)),
    /** Judges a field that is left. An empty one may still be filled. */
    onBlurValidation: (field: keyof CardValues): void => {
      if (getCard().values[field]) void check({ [field]: CHECKS[field] });
    },
    /** Judges the whole card, before it pays. */
    validate: () => check(CHECKS),
    getCard,
  };
};
