/*
 * Shows a teaser card that records a click and then opens the home loan tab. The texts are shared
 * constants, and the card takes no props.
 */
import { trackEvent } from '../../../shared/analytics';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../../shared/sellerEvents';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { TeaserCard } from '../../../shared/widgets/TeaserCard';
import { RupeeHandIllustration } from './illustrations';

const { MORTGAGE_HOOK_TEXT, MORTGAGE_HOOK_TITLE } = SELLER_CONSTANTS;

/** Leads a broker from their home to what they earn with home loans. */
export const MortgageHookCard = () => {
  const { navigate } = useSellerNavigation();
  const open = (): void => {
    trackEvent(Analytics.EVENT_CATEGORY.MORTGAGE_HOOK, Analytics.EVENT_ACTION.CLICKED);
    // The target is nested: sellerHome is the outer route, and screen names the tab to show inside
    // it. The event is sent before the card's page is left.
    navigate('sellerHome', { screen: 'MORTGAGE_TAB' });
  };
  return (
    <TeaserCard
      onPress={open}
      picture={<RupeeHandIllustration />}
      style={{ marginHorizontal: 16 }}
      testID="mortgageHook"
      text={MORTGAGE_HOOK_TEXT}
      title={MORTGAGE_HOOK_TITLE}
    />
  );
};
