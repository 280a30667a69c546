import { useRef } from 'react';
import { useStore } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { sendLeadToTeleCrm } from '../../premiumPlanActions';
import { TpTeleCrmLeadBody } from '../../requests/TpTeleCrmLeadBody';
import type { PremiumState } from '../../state/PremiumState';
import { getDefaultSelectedProduct, getTpV2PageService, getTpV2PriceBreakUp } from '../state/tpV2Selectors';

/** What the sales team is told of the visitor, and of the plan that they look at. */
const getTeleCrmPayload = (state: PremiumState) =>
  TpTeleCrmLeadBody(
    state,
    state.tpRevampV2.isPg ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.NORMAL,
    getDefaultSelectedProduct(state),
    getTpV2PriceBreakUp(state).getPriceBreakUp(),
    getTpV2PageService(state),
  );

/** Tells the sales team once, whatever happens on the page. */
export const useTpTeleCrmApi = () => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const isSent = useRef(false);
  return (priority: string = 'High', extra?: { readonly hookName: string }): void => {
    const state = store.getState();
    if (isSent.current || !getIsLoggedIn(state) || !getDefaultSelectedProduct(state)) return;
    isSent.current = true;
    dispatch(sendLeadToTeleCrm({ body: { ...getTeleCrmPayload(state), ...extra }, priority }));
  };
};
