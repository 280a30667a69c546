/*
 * Fetches the page's plans, from the store if they are there and else from the server, and puts
 * them into the page's state through change. Two refs outlive renders: loads numbers the requests
 * so that only the latest may change the page, and awaited keeps the question still open. A switch
 * of validity starts from that open question if there is one. The plan of a link is fetched
 * separately and returned to the caller.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { getPremiumMaxCapDiscountExp } from '../pageV2/state/pageV2Experiments';
import * as Actions from '../premiumPlanActions';
import { TP_NON_FATAL_ERRORS } from '../requests/getParseProductsData';
import { getServiceNameByIndex } from '../state/planServices';
import type { Id, TpProduct } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { otherValidity, planValidityOf, withProducts, type OwnState } from './planPageState';
import { reportPlanFault } from './reportPlanFault';

/** Which plans a page shows. */
export type PlanQuestion = Pick<
  OwnState,
  'serviceIndex' | 'isPgService' | 'planValidityValRent' | 'planValidityValBuy'
>;

/** The plans that were loaded before. Those for paying guests have one validity. */
const storedPlans = (
  { tenantMonitization, tpTelesales }: PremiumState,
  question: PlanQuestion,
): readonly TpProduct[] => {
  // Plans are kept by service name, then by validity; an absent entry ends as an empty list.
  const ofService = tpTelesales.tmProducts[getServiceNameByIndex(question.serviceIndex)];
  const products = question.isPgService
    ? tenantMonitization.pgTmProducts
    : ofService?.[planValidityOf(question)];
  return Object.values(products ?? {});
};

/** Loads the plans of the page. What it shows stays until others have come. */
export const usePlanList = (change: (update: (now: OwnState) => OwnState) => void) => {
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const loads = useRef(0);
  const awaited = useRef<PlanQuestion>(null);

  const loadProducts = async (question: PlanQuestion, forceRefresh = false): Promise<void> => {
    // Counted before the store is read, so even an answer from there outdates a request still on
    // its way.
    loads.current += 1;
    const load = loads.current;
    const { serviceIndex, isPgService, planValidityValRent, planValidityValBuy } = question;
    // Picks just these four, as the caller may pass its whole state. Spreading all of it later
    // would undo changes made during the request.
    const shown = { serviceIndex, isPgService, planValidityValRent, planValidityValBuy };
    awaited.current = shown;
    const show = (products: readonly TpProduct[]): void => {
      awaited.current = null;
      // The question's fields are set together with its plans. Until then the state still names
      // the validity of the plans it holds.
      change((now) => ({
        ...withProducts({ ...now, ...shown }, products),
        isContentShow: products.length > 0,
        isContentError: products.length === 0,
      }));
    };

    const stored = storedPlans(store.getState(), question);
    if (stored.length && !forceRefresh) return show(stored);

    // The products themselves stay in the state, so a failure can bring them back.
    change((now) => ({ ...now, isContentShow: false, isContentError: false }));
    try {
      const products = await createPromise<readonly TpProduct[]>((resolve, reject) =>
        dispatch(
          Actions.fetchTPProducts({
            urlParams: {
              productType: isPgService ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.TELESALES,
              serviceId: serviceIndex,
              experiment: planValidityOf(question),
              maxCapDiscountExp: getPremiumMaxCapDiscountExp(store.getState()),
            },
            resolve,
            reject,
          }),
        ),
      );
      // A newer load has begun, so this answer belongs to a choice that no longer holds.
      if (load !== loads.current) return undefined;
      // An empty list is an answer, not an exception, but is reported too and shown as an error.
      if (!products.length) reportPlanFault(TP_NON_FATAL_ERRORS.PRODUCT_EMPTY_THEN_BLOCK);
      return show(products);
    } catch (error) {
      if (load !== loads.current) return undefined;
      awaited.current = null;
      // With stored plans, only a forced refresh has failed, which isn't reported.
      if (!stored.length) reportPlanFault(TP_NON_FATAL_ERRORS.PRODUCT_EMPTY_CATCH_BLOCK);
      // Validity was not changed yet, so the earlier plans can simply be shown again.
      change((now) => {
        const hasPlans = now.products.length > 0;
        return { ...now, isContentShow: hasPlans, isContentError: !hasPlans };
      });
      if (!(error instanceof RequestDropped)) dispatch(showNewToast('These plans could not be loaded'));
      return undefined;
    }
  };

  /** The plan that a link names, from whichever list. */
  const loadLinkedPlan = async (pkgId: Id): Promise<TpProduct | undefined> => {
    try {
      // An empty list gives undefined, the same result as a failed request.
      const [plan] = await createPromise<readonly TpProduct[]>((resolve, reject) =>
        dispatch(Actions.fetchPkgIdSpecificPackage({ pkgId, notSaveInStore: true, resolve, reject })),
      );
      return plan;
    } catch {
      // The table is there without it.
      return undefined;
    }
  };

  return {
    loadProducts,
    loadLinkedPlan,
    /** Who changes their mind while the longer plans are on their way stays with the shorter ones. */
    loadOtherValidity: (state: OwnState): void => {
      // With 45-day plans on show and 90-day ones awaited, the state alone would still say 45 and
      // ask for 90 again. Starting from the awaited question leads back to 45.
      const now = awaited.current ?? state;
      void loadProducts({ ...now, ...otherValidity(now) });
    },
  };
};
