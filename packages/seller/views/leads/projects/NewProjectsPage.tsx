/*
 * Shows a builder's projects under two pills, one category at a time. The page holds the chosen
 * category's id, and the list below uses that id as its key in the store, for opening, for further
 * pages and for trying again. Opening waits until the seller's profile is known. Pressing a
 * project leads to its details, with a type that depends on whether it is commercial.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hasPackageHook, PackageHook } from '../../packages/renewal/PackageHook';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PillTabs, type PillTab } from '../../shared/tabs/PillTabs';
import { UserSelectors } from '../../shared/UserSelectors';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { NewProjectListItem } from './NewProjectListItem';
import { getNewProjects, newProjectsActions } from './newProjects';

const { COMMERCIAL_NEW_PROJECTS, NEW_PROJECT } = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * The order counts: PillTabs reports an index, and the page looks up the category in this array by
 * it.
 */
const PILLS: readonly PillTab[] = [
  { title: 'Residential', key: 'Residential-Tab-Projects-Seller', propertyCategoryType: RESIDENTIAL },
  {
    title: 'Commercial',
    isNew: true,
    key: 'Commercial-Tab-Projects-Seller',
    propertyCategoryType: COMMERCIAL,
  },
];

const NoNewProjectsView = () => (
  <View style={styles.empty} testID="noNewProjects">
    <Building2 color={ROLES.light.accent} size={72} strokeWidth={1.2} />
    <RoleText style={styles.emptyText}>You have no live projects here.</RoleText>
  </View>
);

/**
 * The category is taken as fixed for as long as the list is mounted: the effect that opens it
 * doesn't watch it, so the page has to mount a new list for another one.
 */
const NewProjectsList = ({ category }: { category: string }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const list = useSellerSelector((state) => getNewProjects(state, category));
  const hasHook = useSellerSelector(hasPackageHook);
  // Only whether there is a profile matters here. The request reads the uuid from the state by
  // itself, and would send an empty one if it were made too early.
  const hasProfile = Boolean(useSellerSelector(UserSelectors.getProfileUuid));
  // An effect event sees the category of the latest render without being a dependency, so the
  // effect runs for the profile alone. The filter and the key must name the same category, or
  // commercial projects would land in the residential list.
  const open = useEffectEvent(() =>
    dispatch(newProjectsActions.open({ isCommercial: category === COMMERCIAL.id }, category)),
  );
  // What was seen before shows at once, and is renewed.
  useEffect(() => {
    // Runs on mounting and again when the profile turns up; until then nothing is asked for.
    if (hasProfile) open();
  }, [hasProfile]);
  // A list that is still closed is passed on as loading. That covers the first render, before the
  // effect has run, and the whole wait for a profile.
  return (
    <PagedListView
      contentContainerStyle={styles.content}
      empty={<NoNewProjectsView />}
      failureText="Your projects didn’t load"
      header={hasHook && <PackageHook screenName="PROJECTS" />}
      idOf={({ id }) => id}
      list={list.state === 'closed' ? { ...list, state: 'loading' } : list}
      onMore={() => void dispatch(newProjectsActions.more(category))}
      onTryAgain={() => void dispatch(newProjectsActions.tryAgain(category))}
      renderItem={(project) => (
        <NewProjectListItem
          item={project}
          onItemClick={({ id, isComm }) =>
            navigation.navigate('projectDetails', {
              id,
              type: isComm ? COMMERCIAL_NEW_PROJECTS : NEW_PROJECT,
            })
          }
        />
      )}
      testID="newProjects"
    />
  );
};

/** A builder’s live projects, homes apart from commercial ones. */
export const NewProjectsPage = () => {
  // An index without a pill falls back to the residential id, so the category is always one that
  // can be asked for.
  const [category, setCategory] = useState<string>(RESIDENTIAL.id);
  // The key makes React mount a fresh list for each category, and that is what opens the newly
  // chosen one. Without it, a switch would only select another list from the store and request
  // nothing.
  return (
    <Screen purpleHeader scroll={false} title="New projects">
      <PillTabs
        onTabPress={(index) => setCategory(PILLS[index]?.propertyCategoryType?.id ?? RESIDENTIAL.id)}
        tabContents={PILLS}
      />
      <View style={styles.page}>
        <NewProjectsList key={category} category={category} />
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  content: { rowGap: 12, padding: 16 },
  empty: { alignItems: 'center', rowGap: 20, paddingVertical: 64, paddingHorizontal: 24 },
  emptyText: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
