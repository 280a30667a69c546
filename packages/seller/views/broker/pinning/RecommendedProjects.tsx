/*
 * Shows the recommended projects from the store under a heading that tells what they are based on.
 * It doesn't start the first request: the search screen does, and this section follows the status
 * of that request. An error gives a retry, a success gives the list or a sentence that there is
 * none, and other statuses give a spinner. Pressing a project's button passes it to the function
 * from `usePinProject`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getPinningPlace } from './getPinningPlace';
import { fetchRecommendedProjects } from './pinningActions';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { RecommendedProjectsList } from './RecommendedProjectsList';
import { usePinProject } from './usePinProject';

const {
  NO_RECOMMENDATIONS,
  RECOMMENDATIONS_FAILED,
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_DEFAULT_LOCATION,
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_LATEST_PINNING,
  RECOMMENDED_PROJECTS_BASED_ON_YOUR_PREFERRED_LOCATION,
  SEE_ALL,
} = PINNING_TEXTS;

/**
 * The latest pinning comes first, even if the broker has also chosen a place; after it the chosen
 * place, then the default one.
 */
const useHeading = (): string => {
  const hasLatest = useSellerSelector(NPPinningSelector.getHasLatestPinning);
  const isChosen = useSellerSelector(NPPinningSelector.hasSelectedPreferredLocation);
  if (hasLatest) return RECOMMENDED_PROJECTS_BASED_ON_YOUR_LATEST_PINNING;
  return isChosen
    ? RECOMMENDED_PROJECTS_BASED_ON_YOUR_PREFERRED_LOCATION
    : RECOMMENDED_PROJECTS_BASED_ON_YOUR_DEFAULT_LOCATION;
};

interface RecommendedProjectsHeaderProps {
  /**
   * Without it there is no link to see all, as on the screen that already shows them all.
   */
  onSeeAllPress?: () => void;
}

/** Says why these projects. */
const RecommendedProjectsHeader = ({ onSeeAllPress }: RecommendedProjectsHeaderProps) => (
  <View style={styles.header}>
    <RoleText kind="heading" numberOfLines={2} style={styles.title}>
      {useHeading()}
    </RoleText>
    {onSeeAllPress && (
      <PressArea hitSlop={12} onPress={onSeeAllPress} testID="seeAllProjects">
        <RoleText tone="accent">{SEE_ALL}</RoleText>
      </PressArea>
    )}
  </View>
);

interface RecommendedProjectsProps extends RecommendedProjectsHeaderProps {
  /**
   * Passed on to the list, which still falls back to a column if there are too few projects.
   */
  horizontal?: boolean;
}

/** New projects in the place where the broker looks for one. */
export const RecommendedProjects = ({ onSeeAllPress, horizontal }: RecommendedProjectsProps) => {
  const dispatch = useSellerDispatch();
  const projects = useSellerSelector(NPPinningSelector.getPinningRecommendedProjects);
  const { status } = useSellerSelector(NPPinningSelector.getRequests).recommendations;
  // The retry asks for the place that is selected at that moment, the same value the search screen
  // fetches with.
  const { polygonUuid } = useSellerSelector(getPinningPlace);
  const pin = usePinProject();

  const renderProjects = () => {
    // The status decides before the projects do, so projects left in the store from an earlier
    // answer aren't shown beside an error or a spinner.
    if (status === 'error')
      return (
        <TryAgain
          onPress={() => dispatch(fetchRecommendedProjects({ polygonUuid }))}
          style={styles.inset}
          text={RECOMMENDATIONS_FAILED}
        />
      );
    // Covers a request that hasn't started as well as one under way, so the sentence about no
    // recommendations can't flash up before an answer.
    if (status !== 'success')
      return (
        <Loading>
          <ActivityIndicator color={ROLES.light.accent} />
        </Loading>
      );
    return projects.length ? (
      <RecommendedProjectsList horizontal={horizontal} onAddPress={pin} projects={projects} />
    ) : (
      <RoleText style={styles.inset} tone="quiet">
        {NO_RECOMMENDATIONS}
      </RoleText>
    );
  };
  return (
    <View style={styles.section}>
      <RecommendedProjectsHeader
        onSeeAllPress={status === 'success' && projects.length ? onSeeAllPress : undefined}
      />
      {renderProjects()}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 16, paddingVertical: 16 },
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
  inset: { marginHorizontal: 16 },
});
