/*
 * Sends a seller's interest in a package to the sales team and then leads them on, depending on
 * where they asked. request returns undefined instead of a call for somebody who has just bought
 * or has no profile details. skipped then leads on the first of these as if the interest had been
 * sent, and done does so after a real answer. Both request and skipped ask isKnown, so they have
 * to keep judging by the same rule.
 */
import { StackActions } from '@react-navigation/native';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { hideLoader, showErrorMessage, showLoader } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import { packageUrls } from '../packageUrls';
import { createOpportunityPartnerPage, renewPackageSuccess } from './opportunityActions';

const {
  DISCOUNT_BANNER_CAMPAIGN_NAME,
  OWNER,
  SELLER_DASHBOARD,
  SOURCE_FEATURE_DETAILS,
  SOURCE_RENEW_PACKAGE,
} = SELLER_CONSTANTS;
const {
  getCheckPaidProfile,
  getProfile,
  getProfileUuid,
  getRecentPaymentStatus,
  getSalesCityDetails,
  getUserPhoneNos,
} = UserSelectors;

type Interest = ReturnType<typeof createOpportunityPartnerPage>['payload'];

/** Somebody who has just paid is in the sales team’s books already. */
const hasJustBought = (state: SellerState): boolean =>
  getRecentPaymentStatus(state) ||
  (!getCheckPaidProfile(state) && BrokerPackagesSelectors.getUpcomingPackages(state).length > 0);

/**
 * The discount campaign is let through even after a purchase. For all other campaigns, a recent
 * payment or an upcoming package on a profile not yet paid is enough to send nothing.
 */
const isKnown = ({ body }: Interest, state: SellerState): boolean =>
  body.campaign_name !== DISCOUNT_BANNER_CAMPAIGN_NAME && hasJustBought(state);

/**
 * Sources other than these three lead nowhere, and onSuccess is called for the discount banner
 * alone. replace takes the current page off the stack, so going back doesn't return to it, whereas
 * navigate leaves it there.
 */
const goOn = ({ source, onSuccess }: Interest): void => {
  const navigator = getSellerNavigator();
  if (source === SOURCE_RENEW_PACKAGE) navigator?.navigate('interestRecorded');
  if (source === SOURCE_FEATURE_DETAILS) navigator?.dispatch(StackActions.replace('interestRecorded'));
  if (source === DISCOUNT_BANNER_CAMPAIGN_NAME) onSuccess?.();
};

export const packageInterestEpic = sellerRequest({
  on: createOpportunityPartnerPage,
  overlap: 'first',
  begin: () => showLoader(),
  request: ({ payload }, state, { ajax }) => {
    const { profile_details: details } = getProfile(state);
    if (isKnown(payload, state) || isEmpty(details)) return undefined;
    const { body, locality, utm_campaign = '', utm_medium = phoneOS() } = payload;
    // The order matters: body is spread first, so a name or city in it gives way to the profile's.
    // A locality in the payload comes last and wins over one in body, while an empty one adds
    // nothing and leaves body's own.
    return ajax.post(packageUrls.renewPackage(), {
      ...body,
      name: textOf(details?.name),
      email: textOf(details?.email_id),
      phone: getUserPhoneNos(state),
      city: getSalesCityDetails(state).name,
      profile_uuid: getProfileUuid(state),
      utm_source: payload.utm_source ?? SELLER_DASHBOARD,
      utm_medium,
      utm_campaign,
      ...(locality && { locality }),
    });
  },
  // Somebody without profile details is skipped too, but isn't led on, since nothing about them
  // was recorded.
  skipped: ({ payload }, state) => {
    if (isKnown(payload, state)) goOn(payload);
  },
  done: (answer, { payload }) => {
    // For an owner the caller takes over through afterCapturingInterest: there is no navigation
    // here and no renewPackageSuccess.
    if (fieldsOf(answer).profile_type === OWNER) {
      payload.afterCapturingInterest?.();
      return [];
    }
    goOn(payload);
    return renewPackageSuccess();
  },
  failed: (err) => showErrorMessage({ err }),
  ended: () => hideLoader(),
});
