/*
 * Shows the homes for the filters kept in the store, below a summary and quick filter chips. The
 * store is the one source for both filters and list: a changed chip goes through searchOwners,
 * which stores the filters and opens the list, and the new state comes back through the selectors.
 * On arrival an effect starts the search itself if the stored homes belong to another one. While
 * the city or the places are missing, a notice leads to the filter screen and no search starts. A
 * card that meets the contact limit reports it here, and this screen shows the sheet.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shortName } from '@tavreno/common/domain/places/picker/placeTexts';
import { InlineFilters } from '@tavreno/common/domain/search/filters/InlineFilters';
import { getRecentSearchString } from '@tavreno/common/domain/search/filterSummary';
import { questionOf } from '@tavreno/common/domain/search/questionOf';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { getOwnerSearchFilters } from '../../brokerOwnerSubscription';
import { areHomesOfSearch, getOwnerHomes, ownerHomesActions } from '../ownerHomes';
import { ownerChips } from '../quickFilters';
import { searchOwners } from '../searchOwners';
import { useOwnerSearchPage } from '../useOwnerSearchPage';
import { validateRG } from '../validateRG';
import { OwnerHomeCard } from './OwnerHomeCard';
import { OwnerLimitSheet } from './OwnerLimitSheet';

const { BROKER_OWNER_STRINGS, SEARCH_ICON } = SELLER_CONSTANTS;
const { NO_PROPERTIES_AVAILABLE, OWNERS_HOMES } = BROKER_OWNER_STRINGS;

/**
 * Groups digits the Indian way: 1 gives "1 home", 0 gives "0 homes" and 150000 gives "1,50,000
 * homes".
 */
const countText = (total: number): string =>
  `${total.toLocaleString('en-IN')} ${total === 1 ? 'home' : 'homes'}`;

/** The homes that a broker's search has found among owners. */
export const OwnerHomesScreen = () => {
  useOwnerSearchPage();
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const filters = useSellerSelector(getOwnerSearchFilters);
  const list = useSellerSelector(getOwnerHomes);
  const isCurrent = useSellerSelector(areHomesOfSearch);
  // Kept here and not in the cards, so the whole list shares one sheet. Closing it sets this back
  // to false, and a later refusal can open it again.
  const [isLimitReached, setLimitReached] = useState(false);
  const { base = [], serviceName = '' } = filters;
  const { first, more } = ownerChips(filters);
  const isIncomplete = validateRG(filters);

  // Depends on areHomesOfSearch turning true once searchOwners has opened the list. If it stayed
  // false, a new filters object in the store would set off the next search, and so on.
  useEffect(() => {
    if (!isCurrent && !isIncomplete) dispatch(searchOwners(filters));
  }, [dispatch, filters, isCurrent, isIncomplete]);

  // With pop, a filter screen that is already in the stack is returned to, and no second one is
  // put on top.
  const openFilters = (): void =>
    navigation.navigate('BROKER_OWNER_FILTER_SCREEN', { source: SEARCH_ICON }, { pop: true });

  // This and renderHomes are called as plain functions, not mounted as components. As components
  // they would be new types on each render, and React would mount the chips and the list afresh,
  // losing their state. The short place names are for the summary alone; the chips get the filters
  // unchanged, so a change keeps the full labels.
  const renderTop = () => (
    <View style={styles.top}>
      <RoleText numberOfLines={2} style={styles.summary} testID="ownerSearchSummary">
        {getRecentSearchString({
          ...filters,
          base: base.map((place) => ({ ...place, label: shortName(place) })),
        })}
      </RoleText>
      <InlineFilters
        // The chips of another service begin with their first.
        key={serviceName}
        chips={first}
        filters={filters}
        more={more}
        onChange={(changed) => dispatch(searchOwners(changed))}
      />
    </View>
  );

  // While page 1 loads, the total may still be that of the search before, so it is held back.
  // While page 2 or a later one loads, it stays in sight.
  const isCounted = list.total !== undefined && !(list.state === 'loading' && list.page === 1);
  // The key changes with the question, so React mounts a new list and drops the old scroll
  // position. Loading more pages leaves the filters, and with them the key, as they are.
  const renderHomes = () => (
    <PagedListView
      // The homes of another search begin at the top.
      key={questionOf(filters)}
      contentContainerStyle={styles.list}
      empty={
        <Notice
          buttonTitle="Change the search"
          onPress={openFilters}
          text={NO_PROPERTIES_AVAILABLE}
          title="No homes found"
        />
      }
      failureText="The homes didn’t load"
      header={
        isCounted && list.items.length > 0 ? (
          <RoleText kind="heading" testID="ownerHomesCount">
            {countText(list.total ?? 0)}
          </RoleText>
        ) : undefined
      }
      idOf={({ id }) => id}
      list={list}
      onMore={() => dispatch(ownerHomesActions.more())}
      onTryAgain={() => dispatch(ownerHomesActions.tryAgain())}
      renderItem={(item) => (
        <OwnerHomeCard item={item} onLimit={() => setLimitReached(true)} service={serviceName} />
      )}
      testID="ownerHomesList"
    />
  );

  return (
    <>
      <Screen
        contentStyle={styles.page}
        headerRight={
          <PressArea
            accessibilityLabel="Change the search"
            hitSlop={12}
            onPress={openFilters}
            style={styles.search}
            testID="ownerSearchIcon"
          >
            <Search color={ROLES.light.text} size={22} />
          </PressArea>
        }
        scroll={false}
        testID="ownerHomes"
        title={OWNERS_HOMES}
      >
        {isIncomplete ? (
          <Notice
            buttonTitle="Choose where"
            onPress={openFilters}
            text={BROKER_OWNER_STRINGS.FILL_REQUIRED_FIELD}
            title="Where are you looking?"
          />
        ) : (
          <>
            {renderTop()}
            {renderHomes()}
          </>
        )}
      </Screen>
      {isLimitReached && <OwnerLimitSheet onClose={() => setLimitReached(false)} />}
    </>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  search: { flex: 1, alignItems: 'flex-end', paddingRight: 16 },
  top: { rowGap: 10, paddingBottom: 10, backgroundColor: ROLES.light.card },
  summary: { marginHorizontal: 16 },
  list: { gap: 12, padding: 12 },
});
