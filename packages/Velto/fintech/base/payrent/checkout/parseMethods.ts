/*
 * Reads the ways to pay out of an untyped answer, keeps the wallet and card methods that are
 * switched on, and derives from that one list whether a wallet or a card can be used. A list that
 * is missing counts as empty, so nothing is offered then.
 */
import { fieldsOf, numberIn, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { paymentMethodsCode } from '../payment/paymentMethods';

/** A way to pay, and for the wallet whose wallets there are. */
export interface PaymentMethod extends AnswerFields {
  readonly code: 'wallet' | 'card';
  readonly id?: number;
  readonly subPaymentModes: readonly AnswerFields[];
}

export interface ParsedMethods {
  methods: PaymentMethod[];
  isWalletEnabled: boolean;
  isCardEnabled: boolean;
}

const enabled = (list: unknown): AnswerFields[] =>
  (Array.isArray(list) ? list : []).map(fieldsOf).filter((mode) => mode.enabled === true);

/** The ways to pay that are open now. */
export const parseMethods = (answer: unknown): ParsedMethods => {
  const methods = enabled(fieldsOf(answer).paymentModes).flatMap((mode): PaymentMethod[] => {
    const { code, id } = mode;
    if (code !== paymentMethodsCode.wallet && code !== paymentMethodsCode.card) return [];
    const all = Array.isArray(mode.subPaymentModes) ? mode.subPaymentModes : [];
    const subPaymentModes = enabled(all);
    // A method whose sub-modes are all switched off is dropped, but one that came without any
    // stays: a wallet with two disabled wallets goes, a card with an empty list is kept.
    if (all.length > 0 && subPaymentModes.length === 0) return [];
    return [{ ...mode, code, id: numberIn(id), subPaymentModes }];
  });
  // A card that has open sub-modes stays in methods, yet leaves isCardEnabled false.
  const some = (wanted: PaymentMethod['code'], hasSubModes: boolean): boolean =>
    methods.some(
      ({ code, subPaymentModes }) => code === wanted && subPaymentModes.length > 0 === hasSubModes,
    );
  return {
    methods,
    isWalletEnabled: some(paymentMethodsCode.wallet, true),
    isCardEnabled: some(paymentMethodsCode.card, false),
  };
};
