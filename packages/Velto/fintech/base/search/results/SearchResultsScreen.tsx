/*
 * Shows the homes that a search finds, with the means to change that search above them. useResults
 * gives the filters and the list for one serpId; the controls dispatch changed filters, and the
 * list comes back through the same hook. The first page has the search box, the scope row and the
 * popular places, while a page opened on top has just a title and the filter row. Recent searches
 * replace the filter row and cover the list while they are shown. Without a city there is no list,
 * only a notice that leads to the city picker.
 */
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import { InlineFilterCard } from '@tavreno/common/domain/search/filters/InlineFilterCard';
import { InlineFilters } from '@tavreno/common/domain/search/filters/InlineFilters';
import { inlineFiltersOf } from '@tavreno/common/domain/search/filters/filterRows';

import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { LIST_FILTERS } from '@tavreno/common/domain/search/filters/listFilters';
import { getFilterConfig } from '@tavreno/common/domain/search/getFilterConfig';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import Heart from 'lucide-react-native/icons/heart';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { changeFilter, undoLastFilter } from '../filters/filterActions';
import { EXTRA_CONFIG_KEYS, extrasConfig } from '../filters/searchConfig';
import { serpLists } from '../filters/serpListings';
import { paramsOfHome } from '../property/paramsOfHome';
import { HomesPlaceholder } from './HomesPlaceholder';
import { PopularPlacesCard } from './PopularPlacesCard';
import { RecentSearches } from './RecentSearches';
import { ResultCard } from './ResultCard';
import type { ResultsRoutes } from './resultsRoutes';
import { placesText, SearchScope } from './SearchScope';
import { useRecentSearches } from './useRecentSearches';
import { useResults } from './useResults';
import { useResultsOnTop } from './useResultsOnTop';
import { TypedSearchBox } from '@tavreno/common/domain/search/TypedSearchBox';
import { useTypedSearch } from '@tavreno/common/domain/search/useTypedSearch';
import { VerifiedSwitch } from './VerifiedSwitch';

/**
 * The page at the bottom of the stack. Any other serpId counts as a page on top, which decides
 * between search box and title.
 */
const FIRST_PAGE = 1;
const SOURCE = 'serp';

/**
 * The list needs a key that tells homes apart across kinds, so the type and the project listing's
 * own id go into it besides the id.
 */
const idOf = ({ type, id, isProjectListing, projectListingId }: ListingHit): string =>
  getPropertyKey(type, id, isProjectListing, projectListingId);

/**
 * Gives an empty text until a total is known, so that no false count shows during loading. Indian
 * grouping is used: 123456 becomes "1,23,456 homes", 1 becomes "1 home" and 0 becomes "0 homes".
 */
const countText = (total: number | undefined): string =>
  total === undefined ? '' : `${total.toLocaleString('en-IN')} ${total === 1 ? 'home' : 'homes'}`;

/** The homes that a search finds. */
export const SearchResultsScreen = ({ route }: { route: { params?: ResultsRoutes['searchResults'] } }) => {
  // The route may come without params, and the page is then the first one.
  const { serpId = FIRST_PAGE } = route.params ?? {};
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const { page: ground } = useRoles();
  const { filters, service, list, asked, canUndo } = useResults(serpId);
  // Takes the full set of filters, not just the changed one. A caller that changes a single filter
  // has to spread the current ones first, as the verified switch does.
  const applyFilters = (changed: FilterParams) => dispatch(changeFilter({ filters: changed }));
  const openOnTop = useResultsOnTop();
  const typed = useTypedSearch(filters);
  const recent = useRecentSearches(filters);
  // Typing the first letter puts the recent searches away, even if the field still has the focus,
  // and clearing the text brings them back as long as recent.isShown holds.
  const areRecentShown = recent.isShown && typed.text === '';
  const isOnTop = serpId !== FIRST_PAGE;
  // The list actions look up their list by this text, while the undo action takes serpId as a
  // number.
  const key = String(serpId);
  // Flatmates, commercial homes and PGs get no verified switch. Plots are ruled out later, in
  // renderTop, because that depends on the filters and not on the service alone.
  const canBeVerified = !service.isFlatmates && !service.isCommercial && service.name !== SERVICE_TYPE.PG_LC;

  const { constants } = getFilterConfig(service.name, service.isFlatmates);
  // The options can be undefined or empty, depending on the service's constants. Either way the
  // sort chip is left out, so that it can't open with nothing to choose.
  const canBeSorted = Boolean(LIST_FILTERS.sort.options(constants, service.isCommercial)?.length);

  // The index is the place of the home in the list, counted from 0, and goes along for analytics.
  // serpId stands after the spread, so the page that was tapped wins over a value from
  // paramsOfHome.
  const open = (item: ListingHit, index: number): void =>
    navigation.navigate('dedicated', {
      ...paramsOfHome(item, SOURCE),
      serpId,
      analyticsData: { source: SOURCE, listing_index: index },
    });

  // Turns one kind of extra into its card. A kind that is neither of the two gives false, which
  // React draws as nothing, so a new entry in extrasConfig needs a branch here before it shows.
  const renderExtra = (kind: string): ReactNode => {
    // Popular places appear on the first page only. Picking one opens a page on top with that
    // place as its base and leaves this search alone, unlike the inline filter card, which changes
    // the current search.
    if (kind === EXTRA_CONFIG_KEYS.LOCALITY_FILTER)
      return (
        !isOnTop && (
          <PopularPlacesCard
            key={kind}
            filters={filters}
            onPick={(place) => openOnTop({ base: [place] }, serpId)}
          />
        )
      );
    return (
      kind === EXTRA_CONFIG_KEYS.INLINE_FILTERS && (
        <InlineFilterCard key={kind} filters={filters} onChange={applyFilters} />
      )
    );
  };

  // The scope row changes service, city and places, so it is kept to the first page. The filter
  // button and the chips stay on pages on top too.
  const renderFilters = () => (
    <>
      {!isOnTop && <SearchScope filters={filters} />}
      <View style={styles.filters}>
        <PressArea
          accessibilityLabel="All filters"
          onPress={() => navigation.navigate('FILTER_SCREEN')}
          style={styles.allFilters}
          testID="resultsFilters"
        >
          <SlidersHorizontal color={COLORS.purple} size={18} />
        </PressArea>
        <View style={styles.chips}>
          <InlineFilters
            // The chips of another service begin with their first.
            key={[service.name, service.isFlatmates, service.isCommercial].join(' ')}
            chips={[...(canBeSorted ? ['sort_key' as const] : []), ...inlineFiltersOf(filters)]}
            filters={filters}
            inset={4}
            onChange={applyFilters}
          />
        </View>
      </View>
    </>
  );

  // The back button has two steps: with recent searches open it only closes them, and the next
  // press leaves the screen. The onBack of Screen follows the same rule, so the two must be
  // changed together.
  const renderHeader = () => (
    <View style={styles.header}>
      <View style={styles.bar}>
        <HeaderBackButton
          color={COLORS.black2}
          onPress={areRecentShown ? recent.hide : () => backPress(navigation)}
        />
        {isOnTop ? (
          <RoleText kind="heading" numberOfLines={1} style={styles.middle}>
            {placesText(filters) || 'Homes'}
          </RoleText>
        ) : (
          <View style={styles.middle}>
            <TypedSearchBox
              ref={recent.field}
              onFocus={recent.show}
              onSubmit={() => {
                // The recent searches are closed before the text is submitted, so the results
                // aren't left behind the cover.
                recent.hide();
                typed.submit();
              }}
              testID="typedSearch"
              typed={typed}
            />
          </View>
        )}
        <PressArea
          accessibilityLabel="Saved homes"
          hitSlop={12}
          onPress={() => {
            // Closed before leaving, so that whoever comes back from the saved homes finds the
            // results and not the recent searches.
            recent.hide();
            navigation.navigate('savedHomes');
          }}
          testID="resultsSaved"
        >
          <Heart color={COLORS.black2} size={24} />
        </PressArea>
      </View>
      {areRecentShown ? <RecentSearches onOpen={recent.open} searches={recent.searches} /> : renderFilters()}
    </View>
  );

  // Passed to the list as its header, so the count and the switch are there only when a city is
  // chosen.
  const renderTop = () => (
    <View style={styles.top}>
      <RoleText kind="heading" style={styles.count}>
        {countText(list.total)}
      </RoleText>
      {canBeVerified && !isPlotSearch(filters) && (
        <VerifiedSwitch
          onChange={(isVerified) => applyFilters({ ...filters, is_verified: isVerified })}
          switchOn={Boolean(filters.is_verified)}
        />
      )}
    </View>
  );

  // An empty result offers to undo as long as there is a filter step to take back. Otherwise the
  // notice has no button and only gives advice.
  const empty = canUndo ? (
    <Notice
      buttonTitle="Undo the last filter"
      onPress={() => dispatch(undoLastFilter({ serpId }))}
      text="Nothing fits all of your filters."
      title="No homes found"
    />
  ) : (
    <Notice text="Try another place, or fewer filters." title="No homes found" />
  );

  // Extras belong to a position and are drawn above the home at that index. With 3 homes, an extra
  // set for index 5 isn't drawn, because no row exists to carry it.
  const renderList = () => (
    <PagedListView
      // The homes of another search begin at the top.
      key={asked}
      contentContainerStyle={styles.list}
      empty={empty}
      failureText="The homes didn’t load"
      firstLoad={<HomesPlaceholder />}
      header={renderTop()}
      idOf={idOf}
      list={list}
      onMore={() => dispatch(serpLists.actions.more(key))}
      onTryAgain={() => dispatch(serpLists.actions.tryAgain(key))}
      renderItem={(item, index) => (
        <View style={styles.rows}>
          {(extrasConfig[index] ?? []).map(renderExtra)}
          <ResultCard item={item} onOpen={() => open(item, index)} />
        </View>
      )}
      testID="searchResults"
    />
  );

  // The cover is the last child, so it lies over the results and catches taps outside the recent
  // searches; a tap on it only closes them.
  return (
    <Screen
      contentStyle={{ backgroundColor: ground }}
      header={renderHeader()}
      onBack={areRecentShown ? recent.hide : undefined}
      scroll={false}
      testID="searchResultsScreen"
    >
      {filters.city_uuid ? (
        renderList()
      ) : (
        <Notice
          buttonTitle="Choose a city"
          onPress={() => navigation.navigate('citySelect', { source: 'searchResults' })}
          text="Tell us your city to see its homes."
          title="Where are you looking?"
        />
      )}
      {areRecentShown && (
        <View style={styles.cover}>
          <CloseArea onPress={recent.hide} />
        </View>
      )}
    </Screen>
  );
};

/**
 * The filter button is 34 high with a radius of 17, half of that, which gives it round ends.
 */
const styles = StyleSheet.create({
  header: { gap: 6, paddingBottom: 10, backgroundColor: COLORS.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingTop: 8,
    paddingRight: 16,
  },
  middle: { flex: 1 },
  filters: { flexDirection: 'row', alignItems: 'center' },
  allFilters: {
    width: 40,
    height: 34,
    marginLeft: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 17,
    borderColor: COLORS.purple,
  },
  chips: { flex: 1, marginLeft: 6 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  count: { flexGrow: 1, flexShrink: 0 },
  list: { gap: 12, padding: 12 },
  rows: { gap: 12 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black30 },
});
