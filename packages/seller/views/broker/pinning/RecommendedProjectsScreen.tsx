/*
 * Shows the recommendations that are in the store as one column, without a link to see all.
 */
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { RecommendedProjects } from './RecommendedProjects';

export const RecommendedProjectsScreen = () => (
  <Screen testID="recommendedProjects" title={PINNING_TEXTS.CHOOSE_PROJECT}>
    <RecommendedProjects />
  </Screen>
);
