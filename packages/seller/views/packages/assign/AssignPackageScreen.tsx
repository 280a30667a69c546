/*
 * Lets an owner pick one of their bought packages and put it on a given listing. The page loads
 * the bought packages on mount, keeps those for the listing's service and works out for each what
 * stands in its way. Pressing the button dispatches an action; the epic that handles it sends the
 * request, opens the result sheet and updates the store. The page learns of success from the
 * store, and closes through the callback that it sent along with the action.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';
import { filterPackageForServiceType } from '../listingPackage';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { fetchBoughtPackages } from '../packageActions';
import { checkPckgBlockerDependency } from '../pricing/paymentBlocker';
import { assignPackageToListing } from './assignActions';
import type { AssignRoutes } from './assignRoutes';
import { PackageChoice } from './PackageChoice';

const {
  ASSIGN_PKG_BUTTON,
  ASSIGN_PKG_FOR,
  ASSIGN_PKG_NONE,
  ASSIGN_PKG_NONE_TEXT,
  ASSIGN_PKG_QUESTION,
  ASSIGN_PKG_SEE_ALL,
  ASSIGN_PKG_TITLE,
  PKG_ALREADY,
  SERVICE_BUY,
  SERVICE_SELL,
} = SELLER_CONSTANTS;
const { getBoughtPackages, getBoughtPackagesStatus, getPackageAssignedListingIds } =
  OwnerOrderReviewSelectors;

/**
 * Names one purchase. The same id serves as the stored choice and the list key here, and the epic
 * uses it to take the spent package out of the store.
 */
const idOf = ({ opportunityProductMappingId: id }: BoughtPackage) => id;

/** An owner puts a package on a listing that they have bought before. */
export const AssignPackageScreen = ({
  route: { params },
}: {
  route: { params: AssignRoutes['OWNER_ASSIGN_PKG_SCREEN'] };
}) => {
  // The listing's id is what gets sent; its record is optional. Without the record no listing card
  // is shown, and the obstacles are worked out against an empty one.
  const { listingId, service, listingInfo = {}, isPaidFlow = false } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // A listing for 'buy' keeps packages whose service is 'SELL' and drops those for 'RENT', so the
  // names needn't be equal.
  const packages = filterPackageForServiceType(useSellerSelector(getBoughtPackages), service);
  const status = useSellerSelector(getBoughtPackagesStatus);
  // The page stands beneath the sheet that says so.
  const isDone = useSellerSelector(getPackageAssignedListingIds).includes(listingId);
  // Holds the id and not the record, so a choice survives a reload of the list that brings new
  // objects.
  const [chosenId, setChosenId] = useState<BoughtPackage['opportunityProductMappingId']>();
  // The void keeps the effect from returning the dispatch's result, which React would take for a
  // cleanup function.
  useEffect(() => void dispatch(fetchBoughtPackages()), [dispatch]);

  // The prices, and the cities, for which a package is may come later.
  const obstacles = useSellerSelector(
    (state) =>
      packages.map(
        ({ packageId: packgId, service: pckgService }) =>
          checkPckgBlockerDependency(state, { selectedProperty: listingInfo, packgId, pckgService })
            .paymentBlockedStr,
      ),
    shallowEqual,
  );
  // Obstacles are matched by index, so they must come from this same packages array in the same
  // order. With two packages and the obstacles ['too cheap', ''], the second alone is usable. The
  // selector builds a new array on each run, which is why it is compared by content.
  const usable = packages.filter((_one, index) => !obstacles[index]);
  // Falls back to the first usable package when nothing was picked, or when the picked one has
  // gone or been blocked by prices that came later. With no usable package it is undefined, and
  // the button goes.
  const chosen = usable.find((one) => idOf(one) === chosenId) ?? usable[0];

  const assign = (packageInfo: BoughtPackage): void =>
    void dispatch(
      assignPackageToListing({
        listingIdToAssignPackage: listingId,
        packageInfo,
        // Whoever has gone meanwhile stays where they are now.
        onInterestRecorded: () => {
          if (navigation.isFocused()) leaveScreen(navigation);
        },
      }),
    );
  // Replaces this page, so going back from the shop doesn't lead to it again. SERVICE_BUY is
  // turned into SERVICE_SELL; another service passes as it is.
  const seePackages = (): void =>
    navigation.replace('OWNER_PACKAGE_INFO_SCREEN', {
      serviceType: service === SERVICE_BUY ? SERVICE_SELL : service,
      item: listingInfo,
      isCommercial: false,
      blockedToggle: true,
      from: SCREENS.OWNER_ASSIGN_PKG_SCREEN,
      screen: SCREENS.OWNER_ASSIGN_PKG_SCREEN,
    });

  // Counts the packages left after the service filter: an owner with nothing but rental packages
  // has none for a sale. Once there are rows, a reload or its failure doesn't hide them.
  const isEmpty = packages.length === 0;
  // After success the epic removes the used package, which may have been the last. Checking isDone
  // as well keeps the notice about having none from showing under the good news.
  return (
    <Screen
      contentStyle={styles.content}
      failed={isEmpty && status === 'error' && (() => void dispatch(fetchBoughtPackages()))}
      footer={
        chosen &&
        !isDone && (
          <View style={styles.footer}>
            <PrimaryButton onPress={() => assign(chosen)} testID="assignPackage" title={ASSIGN_PKG_BUTTON} />
          </View>
        )
      }
      loading={isEmpty && status !== 'success'}
      testID="assignPackagePage"
      title={ASSIGN_PKG_TITLE}
    >
      {listingInfo.id !== undefined && (
        <View>
          <RoleText kind="heading" style={styles.heading}>
            {ASSIGN_PKG_FOR}
          </RoleText>
          <SelectableListingCard borderRadius={12} item={listingInfo as ListedHome} service={service} />
        </View>
      )}
      {isPaidFlow && (
        <RoleText style={styles.note} tone="quiet">
          {PKG_ALREADY}
        </RoleText>
      )}
      {isEmpty && !isDone && (
        <Notice
          buttonTitle={ASSIGN_PKG_SEE_ALL}
          onPress={seePackages}
          testID="noPackage"
          text={ASSIGN_PKG_NONE_TEXT}
          title={ASSIGN_PKG_NONE}
        />
      )}
      {!isEmpty && !isDone && (
        <View accessibilityRole="radiogroup" style={styles.packages}>
          <RoleText kind="heading">{ASSIGN_PKG_QUESTION}</RoleText>
          {packages.map((item, index) => (
            <PackageChoice
              isChosen={item === chosen}
              item={item}
              key={idOf(item)}
              obstacle={obstacles[index]}
              onPress={() => setChosenId(idOf(item))}
            />
          ))}
        </View>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { padding: 16 },
  heading: { marginBottom: 8 },
  note: { marginVertical: 8 },
  packages: { rowGap: 12, marginTop: 8 },
  footer: { padding: 16 },
});
