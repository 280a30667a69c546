/*
 * Draws the home as a list of section names, each turned into a card by HomeCard. Owners also get
 * a top part with the search, and a sticky copy of the search row that follows the scrolling.
 * Pulling the list down dispatches startHome again, while the spinner runs on a timer of its own.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../shared/state/useSellerDispatch';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { switchToHomeSearch } from '../shared/switchToHomeSearch';
import { UserSelectors } from '../shared/UserSelectors';
import { OwnerHomeTop } from './header/OwnerHomeTop';
import { PAID_COLOR } from './header/PAID_COLOR';
import { SearchRow } from './header/SearchRow';
import { StickyHeader, type StickyHeaderHandle } from './header/StickyHeader';
import { HomeCard } from './HomeCard';
import { getShownSections } from './shownSections';
import { startHome } from './startHome';
import { useHomeOpenings } from './useHomeOpenings';
import { useSeenSections } from './useSeenSections';

/** How long the list says that it asks. Each card tells by itself when its own data is on its way. */
const REFRESH = 1000;

const useRefresh = () => {
  const dispatch = useSellerDispatch();
  const [isRefreshing, setRefreshing] = useState(false);
  // Pulling again while the spinner shows leaves the state true, so the effect doesn't run anew
  // and the first timer still ends it. The cleanup stops the timer if the tab goes away before.
  useEffect(() => {
    if (!isRefreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), REFRESH);
    return () => clearTimeout(timer);
  }, [isRefreshing]);
  const refresh = (): void => {
    setRefreshing(true);
    dispatch(startHome);
  };
  return { refreshing: isRefreshing, onRefresh: refresh };
};

/** The search comes back at the top as soon as it is scrolled out of sight. */
const useSearchOnTop = () => {
  const header = useRef<StickyHeaderHandle>(null);
  // Until the top has been measured no offset reaches Infinity, so the sticky search stays hidden.
  // Refs hold both values, so that scrolling doesn't draw the tab again.
  const topHeight = useRef(Infinity);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    // With a top 200 high, an offset of 199 hides the search and 200 shows it. The handle may be
    // null, as the header is mounted for owners only.
    if (nativeEvent.contentOffset.y >= topHeight.current) header.current?.show();
    else header.current?.hide();
  };
  const setTopHeight = (height: number): void => {
    topHeight.current = height;
  };
  return { header, follow, setTopHeight };
};

/** How a seller’s listings and enquiries stand, as their role sees it. */
export const HomeTab = () => {
  // Compared name by name: a new array with the same names in the same order doesn't draw the list
  // again.
  const names = useSellerSelector(getShownSections, shallowEqual);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  const picture = useSellerSelector(UserSelectors.getUserImageUrl) ?? '';
  const seen = useSeenSections();
  const refresh = useRefresh();
  const { header, follow, setTopHeight } = useSearchOnTop();
  useHomeOpenings();

  // Shared by the search row in the sticky header and the top part of the list, so that both lead
  // to the same place and show the same picture.
  const ways = { navigateToBuyer: switchToHomeSearch, profileImgUrl: picture };
  return (
    <Screen header={null} scroll={false} testID="homeTab">
      {isOwner && (
        <StickyHeader ref={header}>
          <View style={[styles.search, isPaid && styles.paidSearch]}>
            <SearchRow {...ways} />
          </View>
        </StickyHeader>
      )}
      <FlatList
        {...refresh}
        {...seen}
        ListHeaderComponent={
          isOwner ? <OwnerHomeTop {...ways} name={name} onTopHeight={setTopHeight} /> : null
        }
        contentContainerStyle={styles.content}
        data={names}
        keyExtractor={(one) => one}
        // Cards come as they are answered: whoever reads further down isn’t moved.
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 80 }}
        onScroll={isOwner ? follow : undefined}
        renderItem={({ item }) => <HomeCard name={item} />}
        scrollEventThrottle={50}
        style={styles.list}
        testID="homeCards"
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: ROLES.light.page },
  content: { paddingBottom: 24 },
  search: {
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 8,
    backgroundColor: ROLES.light.card,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  paidSearch: { backgroundColor: PAID_COLOR },
});
