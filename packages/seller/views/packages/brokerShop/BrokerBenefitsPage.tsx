/*
 * Shows the packages on sale in a city, grouped by category, and starts the purchase of the one
 * pressed. The city drives the page: its uuid makes the packages load and goes to the purchase
 * hook. A package whose two product ids are equal is bought at once, while another goes through a
 * modal in which the broker settles kind and locality first. Lists and request states are read
 * from the store, so the page dispatches a request and renders what the selectors then give.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { HeaderRightText } from '@tavreno/common/ui/headers/HeaderRightText';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { hideModal, showModal } from '../../shared/modalBox';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import { BrokerPackageCard } from './BrokerPackageCard';
import { BrokerPackageOptionsModal } from './BrokerPackageOptionsModal';
import { BrokerShopSelectors } from './brokerShop';
import { fetchBrokerCitiesList, fetchBrokerPackagesList } from './brokerShopActions';
import type { BrokerShopRoutes } from './brokerShopRoutes';
import { CityDropdown } from './CityDropdown';
import type { BrokerCity, BrokerPackage, PackageGroup } from './readBrokerShop';
import { useBrokerPurchase } from './useBrokerPurchase';
import { ZigZag } from './ZigZag';

const { CHOOSE_CITY, CHOOSE_CITY_TEXT, CITY, NO_PACKAGES, NO_PACKAGES_TEXT, PACKAGES_FAILED, SKIP, TITLE } =
  BROKER_SHOP_TEXTS;
const { getCities, getDaysConfig, getHeaderColors, getPackages, getRequests } = BrokerShopSelectors;
const { BROKER_BENEFITS_PAGE } = Analytics.EVENT_CATEGORY;
const { BUY_BUTTON_CLICKED } = Analytics.EVENT_ACTION;

/** Until a broker chooses one, the city where they sell. */
const useCity = () => {
  const dispatch = useSellerDispatch();
  const cities = useSellerSelector(getCities);
  const own = useSellerSelector(UserSelectors.getSalesCityDetails);
  // Holds just the broker’s own choice, so the fallback below keeps working when the list of
  // cities arrives later.
  const [chosen, setCity] = useState<BrokerCity>();
  // The first city that matches by uuid or by name wins. The result stays undefined while the list
  // is empty or nothing matches, and the page then asks for a city.
  const city = chosen ?? cities.find(({ uuid, name }) => uuid === own.uuid || name === own.name);
  const load = (): void => void dispatch(fetchBrokerCitiesList());
  // Dispatches directly, because load is a new function on each render and would start the effect
  // again as a dependency. The void keeps React from taking the result of dispatch for a cleanup
  // function.
  useEffect(() => void dispatch(fetchBrokerCitiesList()), [dispatch]);
  return { cities, city, setCity, load };
};

/**
 * Loads the packages whenever the city changes and returns a function that asks again for the
 * current one.
 */
const usePackagesOf = (cityUUID: string | undefined) => {
  const dispatch = useSellerDispatch();
  // A city without configured durations gives undefined here, and the request then carries an
  // empty list.
  const durationList = useSellerSelector(getDaysConfig)[cityUUID ?? ''];
  const load = (uuid: string | undefined): void => {
    // Without a city no request is sent.
    if (uuid) dispatch(fetchBrokerPackagesList({ cityUUID: uuid, durationList: durationList ?? [] }));
  };
  // The effect event sees the latest durations without being a dependency, so a change of the
  // configuration alone doesn’t load the packages again.
  const enter = useEffectEvent(load);
  useEffect(() => enter(cityUUID), [cityUUID]);
  return () => load(cityUUID);
};

interface GroupProps {
  group: PackageGroup;
  /**
   * The package whose order is under way. Its card shows as busy and the others are disabled, told
   * apart by id because several packages may share a product.
   */
  ordered: BrokerPackage | undefined;
  onBuy: (item: BrokerPackage) => void;
}

const Group = ({ group: { packageCategory, packages }, ordered, onBuy }: GroupProps) => {
  // The colours repeat along the row: with three of them the fourth card, index 3, takes the first
  // again. An empty list gives undefined, for which the card has its own default.
  const colors = useSellerSelector(getHeaderColors);
  return (
    <View>
      <View style={styles.heading}>
        <RoleText accessibilityRole="header" kind="heading" style={styles.category}>
          {packageCategory}
        </RoleText>
        <ZigZag />
      </View>
      <ScrollView contentContainerStyle={styles.cards} horizontal showsHorizontalScrollIndicator={false}>
        {packages.map((item, index) => (
          <BrokerPackageCard
            key={item.id}
            headerColor={colors[index % colors.length]}
            isBusy={ordered?.id === item.id}
            isDisabled={ordered !== undefined && ordered.id !== item.id}
            item={item}
            onBuy={() => onBuy(item)}
          />
        ))}
      </ScrollView>
    </View>
  );
};

/** What a broker can buy in a city. A newcomer sees it before their first listing. */
export const BrokerBenefitsPage = ({
  route,
}: {
  route: { params?: BrokerShopRoutes['BROKER_ONBOARDING_PKG_SCREEN'] };
}) => {
  // Present when the page stands in the way of something else. It then adds the skip link and
  // makes the back button skip as well.
  const goOn = route.params?.goOn;
  const navigation = useSellerNavigation();
  const { cities, city, setCity, load: loadCities } = useCity();
  const loadPackages = usePackagesOf(city?.uuid);
  // Groups without packages go, so that no heading stands over an empty row and an empty list
  // means that nothing is on sale.
  const groups = useSellerSelector(getPackages).filter(({ packages }) => packages.length > 0);
  const requests = useSellerSelector(getRequests);
  const { buy, ordered, profileID, name } = useBrokerPurchase(city?.uuid);

  // Leaves this page before it calls goOn, so that whatever goOn opens doesn’t get closed by the
  // step back.
  const skip = (): void => {
    navigation.goBack();
    goOn?.();
  };
  const press = (item: BrokerPackage): void => {
    // With equal ids, such as 9 and 9, letting and selling are the same product and there is
    // nothing to choose. With 9 and 12 the modal has to find out which one is meant.
    if (item.rentId === item.resaleId) buy(item);
    else if (city)
      showModal({
        // The modal gets buy itself and calls it with the package narrowed down to one product, so
        // both ways end in the same purchase.
        renderedComponent: () => (
          <BrokerPackageOptionsModal
            cityName={city.name}
            cityUUID={city.uuid}
            item={item}
            name={name}
            navigateToWebReviewOrder={buy}
            onCloseModal={hideModal}
            profileID={profileID}
          />
        ),
      });
    // Counts the press on the card, whether or not an order follows from it.
    trackEvent(BROKER_BENEFITS_PAGE, BUY_BUTTON_CLICKED);
  };

  // The order of the checks matters. Without a city nothing has been requested, so the request
  // state says nothing yet. An error has to be caught before the check for success, or a failed
  // request would show the spinner for good.
  const renderPackages = () => {
    if (!city) return <Notice text={CHOOSE_CITY_TEXT} title={CHOOSE_CITY} />;
    if (requests.packages.status === 'error')
      return (
        <Notice
          onPress={loadPackages}
          testID="packagesFailed"
          text={CHOOSE_CITY_TEXT}
          title={PACKAGES_FAILED}
        />
      );
    // Covers the time before the request is sent as well as the wait for its answer.
    if (requests.packages.status !== 'success')
      return (
        <Loading style={styles.loading}>
          <ActivityIndicator color={ROLES.light.accent} size="large" />
        </Loading>
      );
    if (!groups.length) return <Notice text={NO_PACKAGES_TEXT} title={NO_PACKAGES} />;
    return groups.map((group) => (
      <Group key={group.packageCategory} group={group} onBuy={press} ordered={ordered} />
    ));
  };

  // Both failed and loading depend on an empty list of cities, so a later reload that runs or
  // fails doesn’t hide cities that are already there. On failure the retry function itself is
  // passed.
  return (
    <Screen
      contentStyle={styles.content}
      failed={!cities.length && requests.cities.status === 'error' && loadCities}
      headerRight={goOn && <HeaderRightText onPress={skip} testId="skipPackages" title={SKIP} />}
      loading={!cities.length && requests.cities.status !== 'success'}
      onBack={goOn && skip}
      style={styles.page}
      testID="brokerBenefits"
      title={TITLE}
    >
      <View style={styles.city}>
        <RoleText style={styles.question}>{CITY}</RoleText>
        <CityDropdown data={cities} onSelect={setCity} value={city} />
      </View>
      {renderPackages()}
    </Screen>
  );
};

/**
 * The content has padding at the top alone; the city row, the headings and the cards each bring
 * their own at the sides.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  content: { rowGap: 24, paddingTop: 16 },
  city: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingHorizontal: 16 },
  question: { flex: 1 },
  loading: { paddingVertical: 48 },
  heading: { alignItems: 'center', rowGap: 6, marginBottom: 12, paddingHorizontal: 16 },
  category: { fontSize: 18, lineHeight: 23, textAlign: 'center' },
  cards: { columnGap: 12, paddingHorizontal: 8 },
});
