/*
 * Turns a wish for a sales call into a dispatched request, as soon as a locality can go with it.
 * `placeOpportunity` returns a thunk that reads the store and either submits at once or opens the
 * details screen, handing it the same `submit` callback to run later. By either path `submit`
 * reports the press first and dispatches second.
 */
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { trackEvent } from '../../shared/analytics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { createOpportunityPartnerPage } from '../owner/opportunityActions';

const { DISCOUNT_OFFER_CARD, FREE_SELLER_HOOKS, SELLER_DASHBOARD } = SELLER_CONSTANTS;
const { SALES_CONNECT_BANNER } = Analytics.EVENT_CATEGORY;
const { BANNER_CLICKED } = Analytics.EVENT_ACTION;

type Request = ReturnType<typeof createOpportunityPartnerPage>['payload'];

/** A call about a package, as it is asked for. */
export interface Opportunity extends Request {
  /** What was pressed, for events. */
  from?: string;
}

export type CreateOpportunity = (opportunity: Opportunity, language?: string) => void;

/** From where all of these requests come. */
export const fromDashboard = () => ({ utm_source: SELLER_DASHBOARD, utm_medium: phoneOS() });

/**
 * Reports a press for two values of `from`; with another value, or none, no event goes out. An
 * empty `language` spreads to nothing, so the event then has no such field.
 */
const tellOf = ({ from, utm_campaign: placement = '' }: Opportunity, language: string): void => {
  if (from === FREE_SELLER_HOOKS)
    trackEvent(SALES_CONNECT_BANNER, BANNER_CLICKED, {
      hook_placement: placement,
      ...(language && { language }),
    });
  if (from === DISCOUNT_OFFER_CARD) trackEvent(EC.DISCOUNT_BANNER, EA.DISCOUNT_BANNER_CLICKED);
};

/** Asks the sales team to call. Who hasn’t told yet where they work tells it first. */
export const placeOpportunity =
  (opportunity: Opportunity, language = ''): Dispatchable<SellerState> =>
  (dispatch, getState) => {
    const submit: CreateOpportunity = (complete, spoken = '') => {
      tellOf(complete, spoken);
      // `from` only steers the events, so it is taken off before the rest becomes the payload.
      const { from: _from, ...payload } = complete;
      dispatch(createOpportunityPartnerPage(payload));
    };
    // The order decides what is sent: operating localities win and go with an empty `locality`,
    // then the name of the first working locality is used, and only with neither is the seller
    // asked. Without a navigator that last branch does nothing.
    const [working] = UserSelectors.getWorkingLocalities(getState());
    if (!isEmpty(UserSelectors.getCalculatedOperatingLocalities(getState())))
      submit({ ...opportunity, locality: '' }, language);
    else if (working) submit({ ...opportunity, locality: textOf(working.working_locality_name) }, language);
    else
      getSellerNavigator()?.navigate('CAPTURE_SELLER_DETAILS_SCREEN', {
        createOpportunity: submit,
        oppPayload: opportunity,
        language,
      });
  };
