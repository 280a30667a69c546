/*
 * Supplies a component with what it needs to offer a sales call: whether to show the hook, the
 * payload for its placement, and the function that sends it. The payload is built from the
 * placement and the variant, then goes through `placeOpportunity`, which may ask for a locality
 * first.
 */
import { OpportunityHookPlacements } from '../../shared/RENEWAL_CONSTANTS';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { fromDashboard, placeOpportunity, type Opportunity } from './opportunity';

const { CAMPAIGN_NAME, DISCOUNT_BANNER_CAMPAIGN_NAME, FREE_SELLER_HOOKS, SOURCE_RENEW_PACKAGE } =
  SELLER_CONSTANTS;

/** Where a hook stands, and what its requests call that. */
export const HOOK_CAMPAIGNS = {
  HOME: OpportunityHookPlacements.HOME_TAB,
  LEADS: OpportunityHookPlacements.LEADS_TAB,
  LISTINGS: OpportunityHookPlacements.LISTINGS_TAB,
  PACKAGES: OpportunityHookPlacements.PACKAGES_TAB,
  PROJECTS: OpportunityHookPlacements.PROJECTS_TAB,
  PROFILE: OpportunityHookPlacements.PROFILE_TAB,
} as const;
export type HookPlacement = keyof typeof HOOK_CAMPAIGNS;

type Variant = 'RENEW' | '';

/** Who has no package, and none that could go on. */
export const showsOpportunityHook = (state: SellerState): boolean =>
  !UserSelectors.getIsPaidAgent(state) && !HomeSelectors.getIsUserEligibleForRenewal(state);

/**
 * The variant sets both the campaign and the tracking. The plain one carries `from`, so
 * `placeOpportunity` reports the press; 'RENEW' leaves it out and isn't reported there. For
 * example, LEADS with 'RENEW' gives the leads tab as `utm_campaign` and the discount banner as
 * `campaign_name`.
 */
const payloadOf = (placement: HookPlacement, variant: Variant): Opportunity => ({
  ...fromDashboard(),
  body: { text: '', campaign_name: variant === 'RENEW' ? DISCOUNT_BANNER_CAMPAIGN_NAME : CAMPAIGN_NAME },
  source: SOURCE_RENEW_PACKAGE,
  utm_campaign: HOOK_CAMPAIGNS[placement],
  ...(variant !== 'RENEW' && { from: FREE_SELLER_HOOKS }),
});

/** Lets a seller ask for a call about a package, from wherever it stands. */
export const useOpportunityHook = (placement?: HookPlacement, variant: Variant = '') => {
  const dispatch = useSellerDispatch();
  const showOpportunityHook = useSellerSelector(showsOpportunityHook);
  // Undefined without a placement; such a caller has to pass its own payload.
  const opportunityPayload = placement && payloadOf(placement, variant);
  // Without an argument the hook's own payload is sent, and with neither nothing happens. Call it
  // from a closure rather than passing it as `onPress`, or the press event would be taken for the
  // payload.
  const performOpportunityAction = (payload = opportunityPayload, language = ''): void => {
    if (payload) dispatch(placeOpportunity(payload, language));
  };
  return { opportunityPayload, showOpportunityHook, performOpportunityAction };
};
