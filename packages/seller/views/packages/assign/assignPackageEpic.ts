/*
 * Carries out the assignment of a bought package to a listing. One request is sent, to an address
 * that depends on whether the package has add-ons, and its end is shown on a sheet. On success the
 * used package leaves the store, the listing is marked as served and the lists that depend on it
 * are refreshed. On failure the bought packages are fetched again.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { hideLoader, showLoader, syncListings } from '../../shared/generalActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { getPromoBanners } from '../offers/offerActions';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { fetchOwnerPaidPackages } from '../owner/ownerPackageActions';
import { fetchBoughtPackages, setBoughtPackages } from '../packageActions';
import { getPackageTitleName } from '../packageTitles';
import { packageUrls } from '../packageUrls';
import { withSource } from '../withSource';
import { assignPackageToListing, setPackageAssignedListingIDs } from './assignActions';

const {
  ASSIGN_PKG_FAILED_SUBTITLE,
  ASSIGN_PKG_FAILED_TITLE,
  ASSIGN_PKG_SUCCESS_SUBTITLE,
  ASSIGN_PKG_SUCCESS_TITLE,
} = SELLER_CONSTANTS;

const { getBoughtPackages, getMyOrderPaidPackages } = OwnerOrderReviewSelectors;

type Assignment = ReturnType<typeof assignPackageToListing>['payload'];

/**
 * The field is plural but carries the one id: listing 5 is sent as listingIds 5.
 */
const rowOf = (
  { opportunityProductMappingId, opportunityPackageMappingId }: BoughtPackage,
  listingIds: Assignment['listingIdToAssignPackage'],
) => ({ opportunityProductMappingId, opportunityPackageMappingId, listingIds });

/** What came with a package goes to the same listing. */
export const constructAddonDataQueryData = ({
  addOnData = [],
  listingIdToAssignPackage,
}: {
  addOnData?: BoughtPackage['addOns'];
  listingIdToAssignPackage: Assignment['listingIdToAssignPackage'];
}) =>
  (addOnData ?? []).map((addOn) => {
    // An add-on may hold its ids under data.packageInfo or directly. One with just an id of 8 and
    // a baseOpmv2Id of 7 has no data, so it is read itself.
    const info = fieldsOf(fieldsOf(addOn.data).packageInfo ?? addOn);
    return {
      ...rowOf(info, listingIdToAssignPackage),
      startDate: Date.now(),
      baseOpmv2Id: info.baseOpmv2Id,
    };
  });

/**
 * 'premium_plus' with an add-on becomes 'Premium + with Add-Ons'.
 */
const nameOf = ({ packageName, addOns }: BoughtPackage): string =>
  getPackageTitleName(packageName?.toUpperCase()) + (isEmpty(addOns) ? '' : ' with Add-Ons');

/**
 * Hands the page's callback on to the sheet. Without a navigator no sheet opens, but the store is
 * still updated.
 */
const showSuccess = ({ packageInfo, onInterestRecorded }: Assignment): void =>
  getSellerNavigator()?.navigate('interestRecorded', {
    title: ASSIGN_PKG_SUCCESS_TITLE,
    subTitle: ASSIGN_PKG_SUCCESS_SUBTITLE(nameOf(packageInfo)),
    onInterestRecorded,
  });

/** Perhaps it was used all the same: the back end knows. */
const showFailure = () => {
  // No callback goes along here, so the page beneath stays open for another try.
  getSellerNavigator()?.navigate('interestRecorded', {
    isSuccess: false,
    title: ASSIGN_PKG_FAILED_TITLE,
    subTitle: ASSIGN_PKG_FAILED_SUBTITLE,
  });
  return fetchBoughtPackages();
};

export const assignPackageEpic = sellerRequest({
  on: assignPackageToListing,
  // A package is used once.
  overlap: 'first',
  // Paired with hideLoader in ended, which has to stay for the loader to go away again.
  begin: () => showLoader(),
  request: ({ payload: { listingIdToAssignPackage: id, packageInfo } }, state, { ajax }) => {
    const { addOns } = packageInfo;
    const row = rowOf(packageInfo, id);
    // Covers a missing list as well as an empty one. The body is an array even for a single row,
    // and this row has no startDate.
    if (isEmpty(addOns))
      return ajax.post(withSource(packageUrls.assignOwnerPackageToListing()), [row], loginHeader(state));
    // The package's own row comes first, then one for each add-on, all for the same listing.
    return ajax.post(
      withSource(packageUrls.assignPackageToListingWithAddon()),
      [
        { ...row, startDate: Date.now() },
        ...constructAddonDataQueryData({ addOnData: addOns, listingIdToAssignPackage: id }),
      ],
      loginHeader(state),
    );
  },
  done: (answer, { payload }, state) => {
    // A request can come back without an error and still say nothing; that is treated as a
    // failure, so the package isn't taken away.
    if (isEmpty(answer)) return showFailure();
    const { listingIdToAssignPackage: listingId, packageInfo } = payload;
    const { opportunityProductMappingId: used } = packageInfo;
    showSuccess(payload);
    // Taking out the used package at once keeps it from being offered again: with 7 used, [7, 9]
    // becomes [9]. Paid packages are fetched again only if some were already loaded.
    return [
      setBoughtPackages({
        boughtPackages: getBoughtPackages(state).filter(({ opportunityProductMappingId: id }) => id !== used),
      }),
      setPackageAssignedListingIDs({ listingId }),
      getPromoBanners(),
      ...(getMyOrderPaidPackages(state).length ? [fetchOwnerPaidPackages()] : []),
      syncListings(),
      fetchDashboardProperties(),
    ];
  },
  failed: showFailure,
  ended: () => hideLoader(),
});
