/*
 * Fills a SalesCallCard with the offer of a callback and joins it to the opportunity hook for the
 * given placement. The hook supplies both the payload and the action; the card only triggers them.
 * Whether the offer should show at all is decided by the caller.
 */
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeSelectors } from '../../shared/home';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SalesCallCard } from './SalesCallCard';
import { useOpportunityHook, type HookPlacement } from './useOpportunityHook';

const { GET_A_CALLBACK, OPPORTUNITY_HOOK_TEXT, OPPORTUNITY_HOOK_TITLE } = SELLER_CONSTANTS;

/** Offers a call to who sells without a package, in the language of their region where we have its words. */
export const OpportunityHook = ({ screenName }: { screenName: HookPlacement }) => {
  const { opportunityPayload, performOpportunityAction } = useOpportunityHook(screenName);
  // One object gives the words and the language sent with the request. A missing or empty
  // opportunity_hook falls back on the constant text, and the language is passed on all the same.
  const texts = useSellerSelector(HomeSelectors.getRegionalLanguageText);
  return (
    <SalesCallCard
      buttonTitle={GET_A_CALLBACK}
      icon={<PhoneCall color={ROLES.light.accent} size={28} />}
      onPress={() => performOpportunityAction(opportunityPayload, texts.language)}
      testID="opportunityHook"
      text={texts.opportunity_hook || OPPORTUNITY_HOOK_TEXT}
      title={OPPORTUNITY_HOOK_TITLE}
    />
  );
};
