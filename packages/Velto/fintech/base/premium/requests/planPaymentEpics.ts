import { filter, map, mergeMap } from 'rxjs';
import { standingIn } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { getPaymentOfOrder } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { ordersIn } from '../../shared/ordersIn';
import { boughtPlanOf, planPayments } from '../checkout/planPayment';
import { fetchTPUserData, setBuyingProduct, storeTPUserData } from '../premiumPlanActions';
import type { Id } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { askAboutOrder } from './hostOrderActions';
import { planOrderEnded } from './planOrderEnded';
import { premiumRequest } from './premiumRequest';
import { orderStatusUrl } from './premiumUrls';

/** So long somebody waits who has paid nothing, as far as they know. */
const PATIENCE = 3000;

const tellStanding = premiumRequest({
  on: askAboutOrder,
  resumes: false,
  within: PATIENCE,
  request: ({ payload: { entityId } }, state, { ajax }) =>
    ajax.get<unknown>(orderStatusUrl(entityId), headersWithAuthToken(state)),
  answer: (answer) => standingIn(ordersIn(answer)),
});

const tellOfPayment: AppEpic<PremiumState> = (actions) =>
  actions.pipe(
    filter(planPayments.ask.match),
    map(({ payload: { payment, resolve, reject } }) =>
      askAboutOrder({ entityId: payment.orders[0]?.entityId as Id, resolve, reject }),
    ),
  );

const showFoundPlan: AppEpic<PremiumState> = (actions, state) =>
  actions.pipe(
    filter(planPayments.paid.match),
    mergeMap(({ payload: { payment, isQuiet } }) =>
      isQuiet
        ? [fetchTPUserData()]
        : [setBuyingProduct(boughtPlanOf(payment)), ...planOrderEnded(TMstatus.SUCCESS, state.value)],
    ),
  );

/** Whoever owns a plan is shown it wherever plans are sold: they know how its payment went. */
const endOwnedPlan: AppEpic<PremiumState> = (actions, state) =>
  actions.pipe(
    filter(storeTPUserData.match),
    mergeMap(({ payload: { premiumUserData } }) => {
      const { current_plan_opportunity_id: entityId } = premiumUserData;
      const payment = getPaymentOfOrder(state.value, planPayments.kind, entityId);
      return payment ? [OpenPaymentActions.seen({ id: payment.id })] : [];
    }),
  );

/** What the record of open payments wants to know of the plan’s orders, and what follows when one was paid. */
export const planPaymentEpics: readonly AppEpic<PremiumState>[] = [
  tellStanding,
  tellOfPayment,
  showFoundPlan,
  endOwnedPlan,
];
