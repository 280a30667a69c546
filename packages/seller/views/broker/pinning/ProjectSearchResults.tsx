/*
 * Lists the projects of one city that match a typed name, and hands the pressed one to the caller.
 * The text goes through `usePlaceSearch`, which runs the Redux search action as a promise and
 * gives back places, flags and a retry. While there are no places, one of three notices stands in
 * for them: a retry, a spinner or a plain sentence. Below them there is always a way to add a
 * project that isn't found, so neither a failure nor an empty answer is a dead end.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { usePlaceSearch } from '../../shared/places/usePlaceSearch';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { searchPinningProjects } from './pinningActions';
import { PINNING_TEXTS } from './PINNING_TEXTS';

const { ADD_PROJECT, CANT_FIND_YOUR_PROJECT, NO_PROJECT, SEARCH_FAILED, SEARCH_RESULTS } = PINNING_TEXTS;
const { EVENT_ACTION, EVENT_CATEGORY } = Analytics;

/**
 * Gives the whole place back, not just its uuid, because the caller needs it to read the full
 * project.
 */
const ProjectItem = ({ item, onPress }: { item: FoundPlace; onPress: (item: FoundPlace) => void }) => (
  <PressArea onPress={() => onPress(item)} style={styles.item} testID="foundProject">
    <RoleText numberOfLines={2} style={styles.name}>
      {item.name}
    </RoleText>
    <ChevronRight color={ROLES.light.quiet} size={20} />
  </PressArea>
);

interface ProjectSearchResultsProps {
  /**
   * The search screen passes it trimmed, and draws these results only while it isn't empty.
   */
  query: string;
  /** Another city is another search: it needs a new `key`. */
  cityUuid: string;
  onResultPress: (project: FoundPlace) => void;
  /**
   * Goes into the tracking event and has no part in the search.
   */
  opportunityId: number | string;
}

export const ProjectSearchResults = ({
  query,
  cityUuid,
  onResultPress,
  opportunityId,
}: ProjectSearchResultsProps) => {
  const dispatch = useSellerDispatch();
  // The hook supplies the text and this closure adds the city, so the hook itself needs no
  // knowledge of pinning.
  const { places, isLoading, hasFailed, tryAgain } = usePlaceSearch(
    (text) => createPromiseDispatch(searchPinningProjects, dispatch, { query: text, cityUuid }),
    query,
  );
  const navigation = useSellerNavigation();
  // The event is sent before navigating, while the package's id is still at hand.
  const add = (): void => {
    const action = EVENT_ACTION.CHOOSE_PROJECT('clicked', 'add_new_project');
    trackEvent(EVENT_CATEGORY.NP_PINNING_DIY, action, { opportunityId });
    navigation.navigate('ADD_NEW_PROJECT');
  };
  // Called only while the list is empty: places that are shown stay on screen without a spinner or
  // an error over them.
  const renderNone = () => {
    // Failure is asked about first, so that the retry wins over the spinner and over the sentence
    // that nothing was found.
    if (hasFailed) return <TryAgain onPress={tryAgain} text={SEARCH_FAILED} />;
    if (isLoading)
      return (
        <Loading>
          <ActivityIndicator color={ROLES.light.accent} />
        </Loading>
      );
    return <RoleText tone="quiet">{NO_PROJECT}</RoleText>;
  };
  return (
    <View style={styles.results}>
      <RoleText kind="heading">{SEARCH_RESULTS}</RoleText>
      <View>
        {places.map((project) => (
          <ProjectItem key={project.uuid} item={project} onPress={onResultPress} />
        ))}
      </View>
      {!places.length && renderNone()}
      <View style={styles.help}>
        <CircleQuestionMark color={ROLES.light.quiet} size={20} />
        <RoleText>{CANT_FIND_YOUR_PROJECT}</RoleText>
        <PressArea hitSlop={12} onPress={add} role="link" testID="addProject">
          <RoleText tone="accent">{ADD_PROJECT}</RoleText>
        </PressArea>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  results: { rowGap: 12, padding: 16 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: ROLES.light.line,
  },
  name: { flex: 1 },
  help: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
});
