/*
 * Fetches the plans a buyer could move up to, decides when to offer them and drops them once an
 * order has succeeded. The epics work together through the tenantMonitization state: fetchUpgrades
 * fills upgradePackages, and forgetUpgrades sets it to null, so that the next fetch asks the back
 * end again. offerUpgrade leaves the packages alone and deals with whether the offer is seen and
 * when it was last made.
 */
import { filter, map, mergeMap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import { isTpUpgradeDue } from '../state/isTpUpgradeDue';
import type { TpProduct } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { getParseProductsData } from './getParseProductsData';
import { premiumRequest } from './premiumRequest';
import { fetchTpPackages } from './premiumUrls';

/**
 * A symbol equals nothing but itself, so no answer from the back end can be mistaken for it.
 */
const KNOWN = Symbol('The upgrades are known already');

/** The best one first. Of two that are as good, the later one. */
const bestFirst = (products: readonly TpProduct[]): TpProduct[] =>
  products.toReversed().toSorted((one, other) => (Number(other.priority) || 0) - (Number(one.priority) || 0));

const fetchUpgrades = premiumRequest({
  on: Actions.fetchUpgradePackage,
  // Stored products spare the request: a list with one made-up response takes its place. An empty
  // product list doesn't count as known and is fetched again.
  request: (_action, state, { ajax }) =>
    state.tenantMonitization.upgradePackages?.products?.length
      ? [{ response: KNOWN as unknown }]
      : ajax.get<unknown>(
          fetchTpPackages({ productType: TP_PKG_PRODUCT_TYPE.UPGRADE, api_name: 'TENANT_AD_PRODUCT' }),
          headersWithAuthToken(state),
        ),
  answer: () => undefined,
  done: (answer) => {
    // This has to come before the fields are read, or the mark would be parsed like an answer and
    // replace the stored packages.
    if (answer === KNOWN) return undefined;
    const data = fieldsOf(fieldsOf(answer).data);
    // The products come keyed and are needed as a list. Sorting keeps the order of equals, so
    // after the reversal priorities 1, 3, 3 come out as the later 3, the earlier 3, then 1.
    const products = Object.values(getParseProductsData(data.products));
    // The sorted list stands after the spread so that it replaces the raw products in data.
    return Actions.setUpgradeConfigData({ upgradePackages: { ...data, products: bestFirst(products) } });
  },
});

/** What was better than the last plan needn’t be better than the new one. */
const forgetUpgrades: AppEpic<PremiumState> = (actions) =>
  actions.pipe(
    filter(Actions.updateTMOrderStatus.match),
    filter(({ payload }) => payload.status === TMstatus.SUCCESS),
    map(() => Actions.setUpgradeConfigData({ upgradePackages: null, isUpgradeVisible: false })),
  );

const offerUpgrade: AppEpic<PremiumState> = (actions, state) =>
  actions.pipe(
    filter(Actions.handleUpgradeVisibility.match),
    mergeMap(({ payload: { isUpgradeModalVisible = false, callback } }) => {
      // The state is read when the action arrives, so the time noted by an earlier offer counts.
      const { premiumUserData, upgradePreviousTime } = state.value.tenantMonitization;
      const isDue =
        isUpgradeModalVisible &&
        isTpUpgradeDue(premiumUserData.current_plan?.start_date_time, upgradePreviousTime);
      // The callback hears the decision before the store does, and gets false when the offer is
      // being hidden.
      callback?.(isDue);
      if (isDue)
        return [Actions.setUpgradeConfigData({ upgradePreviousTime: Date.now(), isUpgradeVisible: true })];
      // Asked for but not due changes nothing; only a call to hide it sets the visibility to
      // false.
      return isUpgradeModalVisible ? [] : [Actions.setUpgradeConfigData({ isUpgradeVisible: false })];
    }),
  );

/** What a buyer could have instead of their plan, and when they are told so. */
export const upgradeEpics: readonly AppEpic<PremiumState>[] = [fetchUpgrades, forgetUpgrades, offerUpgrade];
