/*
 * Ties the two finder routes to their screens, each handed out by a function, and switches off the
 * back gesture on the recommendation.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import type { FinderRoutes } from './finderRoutes';
import { PackageRecommendationScreen } from './PackageRecommendationScreen';
import { QuestionnaireScreen } from './QuestionnaireScreen';

export const finderScreens: ScreenRows<FinderRoutes> = {
  QUESTIONNAIRE_SCREEN: { getComponent: () => QuestionnaireScreen },
  // Beneath it lie the questions, which are over.
  PACKAGE_RECOMMENDATION: {
    getComponent: () => PackageRecommendationScreen,
    options: { gestureEnabled: false },
  },
};
