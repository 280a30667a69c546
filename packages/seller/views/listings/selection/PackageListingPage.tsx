/*
 * Lets an owner pick the listing to which a bought package is assigned. On opening, the page asks
 * for the listings and the package prices and sets the filters. It shares SelectionList and its
 * context with the bulk selection, but a press here replaces the choice instead of adding to it.
 * The button checks first that a listing is chosen, then that payment is not blocked, and only
 * then dispatches the assignment.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { assignPackageToListing } from '../../packages/assign/assignActions';
import type { BoughtPackage } from '../../packages/owner/BoughtPackage';
import { fetchOwnerPackagePrices } from '../../packages/packageActions';
import { PhotoshootUnavailableDisclaimer } from '../../packages/photoshoots/PhotoshootUnavailableDisclaimer';
import { checkPckgBlockerDependency } from '../../packages/pricing/paymentBlocker';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchActiveSlotListings, setFiltersForActiveListing } from '../listingActions';
import { listingKey, type ListingService } from '../listingKeys';
import { findListing } from '../lists/listingLists';
import { NONE_CHOSEN, SelectingContext, type ChosenListings } from './ChosenListings';
import { leaveSelection } from './endSelection';
import { SelectionList } from './SelectionList';

const {
  ASSIGN_PACKAGE_ERR,
  ASSIGN_PACKAGE_LISTING,
  ASSIGN_PKG_BUTTON,
  NO_LISTINGS_FOR_PACKAGE,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
} = SELLER_CONSTANTS;

/**
 * `RENT` is lowered before it is compared and gives SERVICE_RENT. A package without a service, or
 * with one that is neither rent nor PG, counts as SERVICE_BUY.
 */
const serviceFor = ({ service = '' }: BoughtPackage): ListingService =>
  [SERVICE_RENT, SERVICE_PG].find((one) => one === service.toLowerCase()) ?? SERVICE_BUY;

/** An owner chooses the listing for a package that they have bought: one that has none yet. */
export const PackageListingPage = ({ packageInfo }: { packageInfo: BoughtPackage }) => {
  const dispatch = useSellerDispatch();
  // Read at the moment of a press: `assign` gets the current state, and the page need not render
  // again with each change of the store.
  const { getState } = useStore<SellerState>();
  const [chosen, setChosen] = useState<ChosenListings>(NONE_CHOSEN);
  const service = serviceFor(packageInfo);
  useEffect(() => {
    dispatch(fetchActiveSlotListings());
    dispatch(fetchOwnerPackagePrices());
    dispatch(setFiltersForActiveListing());
  }, [dispatch]);

  // Undefined until the first press; after that the list holds exactly one id, as `toggle`
  // replaces it.
  const [id] = chosen[service];
  // The choice holds an id alone. The listing itself comes from the store, for the disclaimer and
  // the payment check.
  const listing = useSellerSelector((state) =>
    id === undefined ? undefined : findListing(state, id, listingKey(service)),
  );
  const leave = (): void => dispatch(leaveSelection);
  const assign = (): void => {
    // The button can be pressed with nothing chosen, and answers with a toast.
    if (id === undefined) return void dispatch(showNewToast(ASSIGN_PACKAGE_ERR));
    const { isPaymentBlocked, paymentBlockedStr } = checkPckgBlockerDependency(getState(), {
      selectedProperty: listing,
      packgId: packageInfo.packageId,
      pckgService: packageInfo.service,
    });
    if (isPaymentBlocked) return void dispatch(showNewToast(paymentBlockedStr));
    // `leave` is handed over, not called: the page stays until the interest is recorded.
    dispatch(
      assignPackageToListing({ listingIdToAssignPackage: id, packageInfo, onInterestRecorded: leave }),
    );
    trackEvent(EC.OWNER_PAYMENT, 'activation_hook_listing_selected');
  };

  // The disclaimer is keyed by the listing’s id, so another choice mounts a fresh one that keeps
  // no state of the former.
  return (
    <Screen
      footer={
        <View style={styles.footer}>
          {listing && (
            <PhotoshootUnavailableDisclaimer
              key={listing.id}
              listingInfo={listing}
              selectedPackage={packageInfo}
              service={service}
            />
          )}
          <PrimaryButton onPress={assign} testID="assignPackage" title={ASSIGN_PKG_BUTTON} />
        </View>
      }
      onBack={leave}
      scroll={false}
      testID="packageListing"
      title={ASSIGN_PACKAGE_LISTING}
    >
      <SelectingContext
        value={{
          chosen,
          emptyText: NO_LISTINGS_FOR_PACKAGE,
          isOne: true,
          // Pressing 11 and then 12 leaves `[12]`. Pressing 12 again keeps it, since a radio
          // button is not switched off by a second press.
          toggle: (of, id) => setChosen({ ...NONE_CHOSEN, [of]: [id] }),
        }}
      >
        <SelectionList service={service} />
      </SelectingContext>
    </Screen>
  );
};

const styles = StyleSheet.create({ footer: { rowGap: 12, padding: 16 } });
