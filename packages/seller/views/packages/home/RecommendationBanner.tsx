/*
 * Draws the home's banner that leads to the questionnaire. One value from the store,
 * isCompleteFlow, settles both what is tracked and what the questionnaire screen is told at a
 * press, while the texts and the picture are the same either way. The seen event and the click are
 * built from one label, so they name the same screen.
 */
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getQuestionnaireFlow } from '../finder/ownerRecommendations';
import { HOME_OFFER_IMAGES } from './HOME_OFFER_IMAGES';
import { HOME_OFFER_TEXTS } from './HOME_OFFER_TEXTS';
import { OfferBanner } from './OfferBanner';
import { useBannerSeen } from './useBannerSeen';

const { BANNER_TEXT, FIND_MY_PLAN, RECOMMENDATION_SUB_TEXT } = HOME_OFFER_TEXTS;
const { OWNER_DASHBOARD, RECOMMENDED_BANNER, RECOMMENDED_BANNER_COMPLETE } = EC;

/** Helps an owner to find the package that suits them. */
export const RecommendationBanner = () => {
  const { navigate } = useSellerNavigation();
  const isCompleteFlow = useSellerSelector(getQuestionnaireFlow);
  const label = {
    screen: OWNER_DASHBOARD,
    banner_type: isCompleteFlow ? RECOMMENDED_BANNER_COMPLETE : RECOMMENDED_BANNER,
  };
  useBannerSeen(RECOMMENDED_BANNER, label);
  // The click is tracked before the screen changes. In a complete flow banner_type, cta and
  // originalSource are all RECOMMENDED_BANNER_COMPLETE; otherwise they are RECOMMENDED_BANNER,
  // FIND_MY_PLAN and OWNER_DASHBOARD.
  const open = (): void => {
    trackEvent(RECOMMENDED_BANNER, EA.CLICK, {
      ...label,
      cta: isCompleteFlow ? RECOMMENDED_BANNER_COMPLETE : FIND_MY_PLAN,
      originalSource: isCompleteFlow ? RECOMMENDED_BANNER_COMPLETE : OWNER_DASHBOARD,
    });
    navigate('QUESTIONNAIRE_SCREEN', { isCompleteFlow });
  };
  return (
    <OfferBanner
      action={FIND_MY_PLAN}
      onPress={open}
      picture={HOME_OFFER_IMAGES.findPlan}
      testID="recommendationBanner"
      text={BANNER_TEXT}
      title={RECOMMENDATION_SUB_TEXT}
    />
  );
};
