import { openOnboarding } from '../shared/openOnboarding';
import { openOverFront } from '../shared/resets';
import { storeGetState } from '../shared/storeHolder';
import { UserSelectors } from '../shared/UserSelectors';

/** Finds the package that suits an owner. */
export const navigateToRecommendationFlow = (): void => {
  if (UserSelectors.getLoginAuthToken(storeGetState()))
    openOverFront('QUESTIONNAIRE_SCREEN', { isCompleteFlow: false });
  else openOnboarding();
};
