/*
 * Shows what a seller has bought, one tab at a time, either as a page of its own or as the tab
 * named packagesTab. Each time the page gets focus it asks for packages and pinnings; both land in
 * the store, from where the hook hands back the section of the open tab and a selector gives the
 * shared loading state. The list draws each record with the card for its kind. An empty tab has no
 * section, so the heading goes away and a notice takes the place of the cards.
 */
import { useCallback, useState } from 'react';
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import {
  fetchBrokerPackagesData,
  fetchBrokerVisibilityData,
  fetchLiveListingCounts,
} from '../packageActions';
import { PackageHook } from '../renewal/PackageHook';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';
import { getMyPackagesState, isPinning, type PackageRecord, type PackageTab } from './myPackages';
import { NavigationTitle } from './NavigationTitle';
import { PackageCard } from './PackageCard';
import { PinningCard } from './PinningCard';
import { TopTabBar, type TopTab } from './TopTabBar';
import { useMyPackagesDataHook } from './useMyPackagesDataHook';

const {
  ACTIVE,
  EXPIRED,
  FAILED,
  NO_ACTIVE,
  NO_ACTIVE_TEXT,
  NO_EXPIRED,
  NO_EXPIRED_TEXT,
  NO_UPCOMING,
  NO_UPCOMING_TEXT,
  SEE_PACKAGES,
  TITLE,
  UPCOMING,
} = MY_PACKAGES_TEXTS;

/**
 * The tuple type promises at least one tab, so ACTIVE_TAB can be the first state without a check
 * for undefined.
 */
const [ACTIVE_TAB, ...OTHER_TABS]: readonly [TopTab<PackageTab>, ...TopTab<PackageTab>[]] = [
  { id: 'active', label: ACTIVE },
  { id: 'upcoming', label: UPCOMING },
  { id: 'expired', label: EXPIRED },
];
const TABS = [ACTIVE_TAB, ...OTHER_TABS];

const NOTHING: Readonly<Record<PackageTab, { title: string; text: string }>> = {
  active: { title: NO_ACTIVE, text: NO_ACTIVE_TEXT },
  upcoming: { title: NO_UPCOMING, text: NO_UPCOMING_TEXT },
  expired: { title: NO_EXPIRED, text: NO_EXPIRED_TEXT },
};

/** Who can buy in the app finds the shop where they miss something. */
const NoPackages = ({ tab }: { tab: PackageTab }) => {
  const navigation = useSellerNavigation();
  // The button shows only if this is true and the open tab is the active one; on the other two
  // tabs onPress stays undefined even for somebody who can buy.
  const canBuy = useSellerSelector(BrokerPackagesSelectors.getShowDigitizationCard);
  const open = (): void => navigation.navigate('BROKER_ONBOARDING_PKG_SCREEN');
  return (
    <Notice
      {...NOTHING[tab]}
      buttonTitle={SEE_PACKAGES}
      onPress={canBuy && tab === 'active' ? open : undefined}
      testID="noPackages"
    />
  );
};

/**
 * Stands outside the component, so the list gets the same function on each render.
 */
const renderRecord = (record: PackageRecord) =>
  isPinning(record) ? <PinningCard record={record} /> : <PackageCard record={record} />;

/** What a seller has bought: a page of its own, and a broker’s tab. */
export const MyPackagesScreen = () => {
  const dispatch = useSellerDispatch();
  const { bottom } = useSafeAreaInsets();
  // As a tab the page brings its own title bar and leaves out the bottom inset.
  const isTab = useRoute().name === 'packagesTab';
  const [tab, setTab] = useState(ACTIVE_TAB);
  const section = useMyPackagesDataHook(tab.id)[tab.id];
  const state = useSellerSelector(getMyPackagesState);

  // Keeps its identity between renders, because useFocusEffect runs again whenever its callback
  // changes and would otherwise fetch on each render. The try again button uses it too.
  const load = useCallback((): void => {
    // The packages are asked for through the callback of the listing counts, and they come even
    // when counting fails. Pinnings don't wait for either.
    dispatch(fetchLiveListingCounts({ callback: () => fetchBrokerPackagesData() }));
    dispatch(fetchBrokerVisibilityData());
  }, [dispatch]);
  useFocusEffect(load);

  // The key on the list mounts it anew for each tab, so a scroll position isn't carried over.
  // Records are told apart by index, since two products can share one slot. With a bottom inset of
  // 34 the list ends with 42 of padding on its own page, and with 8 in a tab.
  return (
    <Screen
      header={isTab ? <NavigationTitle title={TITLE} /> : undefined}
      scroll={false}
      style={styles.page}
      testID="myPackages"
      title={TITLE}
    >
      <TopTabBar activeTab={tab} onTabChange={setTab} tabs={TABS} />
      <PagedListView
        key={tab.id}
        contentContainerStyle={{ paddingTop: 16, paddingBottom: isTab ? 8 : 8 + bottom }}
        empty={<NoPackages tab={tab.id} />}
        failureText={FAILED}
        header={
          <>
            <PackageHook screenName="PACKAGES" style={styles.hook} />
            {section && (
              <RoleText kind="heading" style={styles.title}>
                {section.title}
              </RoleText>
            )}
          </>
        }
        idOf={(_record, index) => index}
        list={wholeList(section?.data ?? [], state)}
        onTryAgain={load}
        renderItem={renderRecord}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  hook: { marginHorizontal: 16, marginBottom: 16 },
  title: { marginHorizontal: 16, marginBottom: 12 },
});
