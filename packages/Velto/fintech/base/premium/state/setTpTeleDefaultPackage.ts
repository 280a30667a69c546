/*
 * Chooses the add-on that a telesales plan starts with: it matches the plan's manager flag against
 * the bundling settings in the state and dispatches the result.
 */
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { setAddonOnTaleSale } from '../premiumPlanActions';
import type { TpAddOn, TpProduct } from './planTypes';
import type { PremiumState } from './PremiumState';
import { TpPlanSelectors } from './TpPlanSelectors';

interface NavigationState {
  readonly params?: { readonly selectedPackage?: TpProduct };
}

/** Takes the add-on that is sold with a plan unless the buyer doesn't want it. */
export const setTpTeleDefaultPackage =
  ({ params }: NavigationState = {}) =>
  (dispatch: Dispatch<PremiumState>, getState: () => PremiumState): void => {
    const isRmEnabled = boolenChecker(params?.selectedPackage?.product_detail?.[0]?.is_rm_enabled);
    const bundling = TpPlanSelectors.getTpBundlingData(getState());
    const { talesaleAddonsList: list } = bundling;
    // Takes the first preselected entry that fits the plan; one without is_rm_enabled fits plans
    // with and without a manager.
    const offered = (Array.isArray(list) ? (list as typeof list) : []).find(
      ({ preSelected, is_rm_enabled: isForRm }) =>
        preSelected === true && (isForRm === undefined || isForRm === isRmEnabled),
    );
    // The list only names the add-on, whose details lie in the bundling data under that name. If
    // either is missing, an empty list is dispatched.
    const addOn = offered && bundling[offered.name];
    dispatch(setAddonOnTaleSale(addOn ? [addOn as TpAddOn] : []));
  };
