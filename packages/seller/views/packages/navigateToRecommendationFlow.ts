/*
 * Sends an owner to one of three places, judged by a single reading of the store. It takes the
 * state from the store holder and not from a hook, so it can be called outside a component.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { openOnboarding } from '../shared/openOnboarding';
import { openOverFront } from '../shared/resets';
import { EC } from '../shared/sellerEvents';
import { storeGetState } from '../shared/storeHolder';
import { UserSelectors } from '../shared/UserSelectors';
import { getQuestionnaireFlow, getRecommendedpackage } from './finder/ownerRecommendations';

/** Finds the package that suits an owner. One that is found already is shown. */
export const navigateToRecommendationFlow = (): void => {
  const state = storeGetState();
  const isCompleteFlow = getQuestionnaireFlow(state);
  // The login check comes first: without a token, even somebody with a stored recommendation goes
  // to onboarding.
  if (!UserSelectors.getLoginAuthToken(state)) openOnboarding();
  else if (isEmpty(getRecommendedpackage(state))) openOverFront('QUESTIONNAIRE_SCREEN', { isCompleteFlow });
  else
    openOverFront('PACKAGE_RECOMMENDATION', {
      originalSource: isCompleteFlow ? EC.RECOMMENDED_BANNER_COMPLETE : EC.OWNER_DASHBOARD,
      fromDeeplink: true,
    });
};
