/*
 * Loads what is known of a plan's buyer, then sets off the requests that depend on it. The first
 * answer is stored and decides the path: a buyer leads to requests for the manager, the gift and
 * the add-ons, while an empty answer only clears the gift's status. The add-ons are fetched by the
 * second epic here, which starts from an action that the first one returns.
 */
import { delay } from 'rxjs';
import { fetchUserDetails } from '@tavreno/common/domain/accounts/accountActions';
import {
  getLoginAuthToken,
  getProfileUuid,
  getUserData,
} from '@tavreno/common/domain/accounts/UserSelectors';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import { bundleVariant } from '../state/addonVocabulary';
import { isPremiumUser } from '../state/planConstants';
import type { PremiumUserData } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { TP_LOADERS_TYPE } from '../state/TP_LOADERS_TYPE';
import { premiumRequest } from './premiumRequest';
import { getTPPostPurchaseFlag, postPackageInfoUrl } from './premiumUrls';

const loader = TP_LOADERS_TYPE.order_selector_data;

/** Some senders tell of the buyer without an envelope. Nothing is known of who has no plan. */
const buyerOf = (answer: unknown): PremiumUserData => {
  // The key is looked for, not its value, so an envelope whose `data` is null is not mistaken for
  // the buyer.
  const envelope = fieldsOf(answer);
  return fieldsOf('data' in envelope ? envelope.data : envelope);
};

/** A plan that was bought elsewhere, or has ended, leaves an old profile here. */
const renewProfile = (buyer: PremiumUserData, state: PremiumState) =>
  isEmpty(buyer) === isPremiumUser(getUserData(state))
    ? [fetchUserDetails({ loginAuthToken: getLoginAuthToken(state) ?? '' })]
    : [];

const fetchBuyer = premiumRequest({
  on: Actions.fetchTPUserData,
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(postPackageInfoUrl(getProfileUuid(state)), headersWithAuthToken(state)),
  answer: (answer) => ({ premiumUserData: buyerOf(answer) }),
  // `renewProfile` compares two yes-or-no values that should differ: an empty buyer and a premium
  // profile. When they are equal, the profile is out of date. No plan but a premium profile gives
  // true and true, a plan but an ordinary profile gives false and false; both fetch the profile
  // again.
  done: (answer, _action, state) => {
    const premiumUserData = buyerOf(answer);
    const { current_plan_opportunity_id: entityId } = premiumUserData;
    // The buyer is stored before the follow-up requests start. The loader is set just ahead of the
    // gift request, which carries the same loader's name.
    return [
      Actions.storeTPUserData({ premiumUserData }),
      ...renewProfile(premiumUserData, state),
      ...(isEmpty(premiumUserData)
        ? [Actions.updateSurpriseStatus({ status: '' })]
        : [
            Actions.fetchRmDetails(),
            Actions.seTpLoaderTypes({ loader }),
            Actions.fetchSurpriseGiftStatus({ entityId, loader }),
            Actions.fetchTpDashboardBundleData({ entityId }),
          ]),
    ];
  },
  // The loader is taken away here as well, so that a failed reload does not leave it showing.
  failed: () => [
    Actions.storeTPUserError(strings.somethingWentWrongError),
    Actions.seTpLoaderTypes({ loader, isDelete: true }),
  ],
});

/** The back end needs a moment after a purchase. */
const PAUSE = 1000;

const fetchAddOns = premiumRequest({
  on: Actions.fetchTpDashboardBundleData,
  // Without an order id there is nothing to ask for, and no request is made. `delay` holds the
  // answer back by a second, while an error passes at once.
  request: ({ payload: { entityId } }, state, { ajax }) =>
    entityId === undefined
      ? undefined
      : ajax.get<unknown>(getTPPostPurchaseFlag(entityId), headersWithAuthToken(state)).pipe(delay(PAUSE)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    // An empty answer changes nothing: the add-ons that were stored before stay.
    if (isEmpty(data)) return undefined;
    // The single key sets the four flags, each by its own comparison. The list goes into a
    // separate action; anything but an array becomes an empty list, and entries without text are
    // dropped.
    const { addonKey, addonKeysList } = fieldsOf(data);
    return [
      Actions.saveTpDashboardBundleData({
        cyberInsurance: addonKey === strings.paymentProtection,
        moneyBackGuarantee: addonKey === strings.moneyBackGuarantee,
        curatedProperties: addonKey === strings.curatedProperties,
        targetedAddon: addonKey === bundleVariant.TARGETED_ADDON,
      }),
      Actions.setMultipleAddonsTeleSale(
        Array.isArray(addonKeysList) ? addonKeysList.map(textOf).filter(Boolean) : [],
      ),
    ];
  },
});

/** Who owns a plan, and what came with it. */
export const buyerEpics: readonly AppEpic<PremiumState>[] = [fetchBuyer, fetchAddOns];
