import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { resetCheckeoutConvFee } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import type { IinLookup } from './checkoutTypes';
import { refreshFee, WITHOUT_COUPONS } from './refreshFee';

/** The digits that name the issuer. */
const ISSUER = 6;
/** With so many the back end knows cards that it doesn't know by six. */
const ISSUER_AND_MORE = 9;

/** Which digits to ask about now, or none. One question for each new issuer, and another chance after a failure. */
const digitsToAsk = (digits: string, { init6, status }: IinLookup, isLeft: boolean): string | undefined => {
  const issuer = digits.slice(0, ISSUER);
  if (issuer.length < ISSUER) return undefined;
  if (issuer !== init6) return issuer;
  if (status !== reqStatus.error) return undefined;
  if (digits.length === ISSUER_AND_MORE) return digits;
  return isLeft || digits.length === ISSUER ? issuer : undefined;
};

/**
 * Follows the first digits of a card: whose it is, and what paying with it costs. The answer is called with the digits
 * that are known, whenever they change, and once more when the payer leaves the field.
 */
export const useCardIssuer = () => {
  const store = useStore<SuiteState>();
  const [transactionId] = useState(() => Date.now());

  /** The card is gone, and with it all that was agreed for it. */
  const forget = (): void => {
    const state = store.getState();
    store.dispatch(resetCheckeoutConvFee());
    store.dispatch(CheckoutActions.setIsEmiEligible(false));
    store.dispatch(CouponActions.removeAllCoupon());
    // A repeated payment keeps no other fee, and a fee that is under way would be that of the old card.
    const isRepeated = CheckoutSelectors.paymentFlow(state) === pocPaymentFlows.PAY_AGAIN_CARD;
    if (isRepeated || POCSelectors.getConvFeeLoader(state)) void refreshFee(store, null, WITHOUT_COUPONS);
  };

  return (digits: string, isLeft = false): void => {
    const lookup = CheckoutSelectors.iinData(store.getState());
    const isAnother = lookup.init6 !== '' && !digits.startsWith(lookup.init6);
    if (isAnother) {
      forget();
      store.dispatch(CheckoutActions.setIinData({ init6: '', status: reqStatus.init, data: null }));
    }
    const number = digitsToAsk(digits, CheckoutSelectors.iinData(store.getState()), isLeft);
    if (!number) return;
    store.dispatch(
      CheckoutActions.getIinData({
        number,
        transactionId,
        callback: (issuer) => void refreshFee(store, issuer, { isAutoApplyCoupons: true }),
      }),
    );
  };
};

/** Lets the back end say whether the card's bank is out of order, once it is clear which card will pay. */
export const useDownTime = (isCardClear: boolean): void => {
  const { dispatch } = useStore<SuiteState>();
  const issuer = useSuiteSelector((state) => CheckoutSelectors.iinData(state).data);
  const fee = useSuiteSelector(POCSelectors.getNewPaymentConvChargeData);
  const { rentTypeId = 0, orderType } = fee ?? {};
  const rentType = useSuiteSelector(
    (state) => POCSelectors.getFendlowSectionsData(state)[rentTypeId]?.rentType,
  );
  const cardIssuer = issuer?.issuer_code?.toUpperCase();
  const cardNetwork = issuer?.network_code?.toUpperCase();
  const isDue = isCardClear && Boolean(cardIssuer ?? cardNetwork) && Boolean(orderType);

  useEffect(() => {
    if (!isDue) return;
    const cardDetails = [{ cardIssuer, cardNetwork }];
    dispatch(CheckoutActions.fetchDownTime({ rentType, orderType, cardDetails }));
  }, [dispatch, isDue, rentType, orderType, cardIssuer, cardNetwork]);
};
