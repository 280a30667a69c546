/*
 * Shows an order for a last check and starts its payment. useOrderReview turns the route params
 * into the priced order and the wish behind it, and also supplies the purchase state and the
 * actions; the cards below only display these or call back into them. The confirm bar calls pay,
 * after which purchase.isPaying freezes the cards and purchase.end decides which dialog appears.
 * If the plan has no package id, the screen shows loading, a retry or a notice instead of the
 * cards, depending on the status of the prices.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useStore } from 'react-redux';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { uploadListing } from '../../shared/uploadListing';
import { getOwnerOffers } from '../offers/getOwnerOffers';
import type { AddOnCombo } from '../order/addOns';
import type { OwnerOrder } from '../order/OwnerOrder';
import { OwnerPaymentNotices } from '../order/OwnerPaymentNotices';
import {
  getPackageCities,
  getPackagePricesInfo,
  getPackagePricesInfoComm,
  getPackagePricesStatus,
} from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { isAddOnPackages, isPckgTrial } from '../packageKinds';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { checkPaymentBlockedStatus } from '../pricing/paymentBlocker';
import { AddOnsRow } from './AddOnsRow';
import { goHome, showEnquiries, showListing } from './afterPurchase';
import { BillingCityCard } from './BillingCityCard';
import { ConfirmPayBar } from './ConfirmPayBar';
import { OffersCard } from './OffersCard';
import { OrderReviewListingCard } from './OrderReviewListingCard';
import { OrderReviewTermsFooter } from './OrderReviewTermsFooter';
import { PackageChangeSheet } from './PackageChangeSheet';
import { PaymentRetryDialog } from './PaymentRetryDialog';
import { PriceBreakupCard } from './PriceBreakupCard';
import { PurchaseDialog } from './PurchaseDialog';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import type { ReviewedOrder } from './reviewRoutes';
import { SelectedPackageCard } from './SelectedPackageCard';
import { UnconfirmedDialog } from './UnconfirmedDialog';
import { useOrderReview } from './useOrderReview';

interface OrderReviewScreenProps {
  route: { params?: ReviewedOrder };
}

/** The other packages that can be had for the listing. */
const useOtherPackages = ({ service, isCommercial }: OwnerOrder) => {
  // Commercial packages have a selector of their own. In both cases the results are keyed by the
  // service in capitals, so a service "rent" is looked up as "RENT".
  const { results } = useSellerSelector(isCommercial ? getPackagePricesInfoComm : getPackagePricesInfo);
  // Prices that haven't arrived yet give an empty list. Trials and add-on packages are left out,
  // since neither can take the place of the ordered package.
  return Object.entries(results?.[service.toUpperCase()] ?? {}).filter(
    ([planName]) => !isPckgTrial({ planName }) && !isAddOnPackages({ planName }),
  );
};

/** The last look at an order before it is paid. */
export const OrderReviewScreen = ({ route: { params = {} } }: OrderReviewScreenProps) => {
  const { getState } = useStore<SellerState>();
  const dispatch = useSellerDispatch();
  const review = useOrderReview(params);
  const { order, wish, purchase, pay, leave } = review;
  const { plan, terms, service, item, price } = order;
  // Compares the offers one by one, so a new array with the same offers doesn't render the whole
  // screen again.
  const offers = useSellerSelector((state) => getOwnerOffers(state, params), shallowEqual);
  const packages = useOtherPackages(order);
  const packageCities = useSellerSelector(getPackageCities);
  const pricesStatus = useSellerSelector(getPackagePricesStatus);
  // Opened from the package card and closed by the sheet itself, so its state is held here, above
  // both.
  const packageSheet = useSheet();
  // The check needs a listing with an id. An order without one is not blocked, because a package
  // may be bought before there is a listing.
  const { isPaymentBlocked, paymentBlockedStr } = item?.id
    ? checkPaymentBlockedStatus({
        selectedPackage: plan.data,
        selectedProperty: item,
        isRent: service === SELLER_CONSTANTS.SERVICE_RENT,
        packageCities,
      })
    : { isPaymentBlocked: false, paymentBlockedStr: '' };
  // A total of zero or less blocks the confirm bar, and the price card then says that there is
  // nothing to pay unless another reason is already given.
  const isFree = price.total <= 0;

  // Compared with undefined and not tested for truth, so an id of 0 would still count as a
  // package.
  const isMissing = plan.data?.packageId === undefined;
  const addOns = terms.selectedAddOns ?? [];

  const onUploadListing = (): void => {
    // Every service other than selling is reported with the rent label.
    const cta = service === SELLER_CONSTANTS.SERVICE_SELL ? 'add_listing_buy' : 'add_listing_rent';
    // Reads the state at the moment of the press. A selector would render the screen again at each
    // change of the connection, only for this handler.
    if (NetInfoSelectors.isOffline(getState()))
      dispatch(showNewToast(SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE));
    else uploadListing({ source: 'order_review_screen', cta });
  };
  const onSubmitClick = (name: string): void => {
    // Without a name the owner gets a toast and stays in the dialog. void turns the result of
    // dispatch into undefined, as the return type asks.
    if (!name) return void dispatch(showNewToast(REVIEW_TEXTS.EXECUTIVE_MISSING));
    // The name is handed over before goHome leaves the screen.
    purchase.nameExecutive(name);
    goHome(params, addOns);
  };

  // Picks at most one dialog from purchase.end, and for any other value renders nothing.
  const renderEnd = () => {
    const { end, close, onPaymentVerification } = purchase;
    // Closing the dialog leads to the enquiries if the order came from the flow that
    // leadBlockerFLow marks, and otherwise leaves the review.
    if (end === 'paid')
      return (
        <PurchaseDialog
          navigateToProfile={() => showListing(params, addOns, dispatch)}
          onClose={params.leadBlockerFLow ? showEnquiries : leave}
          onSubmitClick={onSubmitClick}
          packageName={plan.name}
        />
      );
    if (end === 'failed') return <PaymentRetryDialog hideDialog={close} onRetryClick={() => void pay()} />;
    // What the dialog finds out goes to onPaymentVerification together with the wish, so that the
    // answer is matched with the order that was being paid.
    return (
      end === 'unconfirmed' && (
        <UnconfirmedDialog
          onClose={close}
          onEnd={(known) => onPaymentVerification(known, wish)}
          onRetryClick={() => void pay()}
          wish={wish}
        />
      )
    );
  };

  // failed receives either false or the function that fetches the prices again. The package can be
  // changed only if the terms allow it and there is more than one to choose from, while the offers
  // appear only if it can't be changed and the plan doesn't block all discounts.
  return (
    <Screen
      contentStyle={styles.page}
      failed={isMissing && pricesStatus === 'error' && (() => void dispatch(fetchOwnerPackagePrices()))}
      footer={
        // Once it is paid, the price is the next order’s.
        !isMissing &&
        purchase.end !== 'paid' && (
          <ConfirmPayBar
            isBusy={purchase.isPaying}
            isPaymentBlocked={isPaymentBlocked || isFree}
            onPressContinue={() => void pay()}
            total={price.total}
          />
        )
      }
      loading={isMissing && pricesStatus !== 'success'}
      onBack={review.goBack}
      style={styles.ground}
      testID={SCREENS.ORDER_REVIEW_SCREEN}
      title={REVIEW_TEXTS.ORDER_REVIEW_TITLE}
    >
      {isMissing ? (
        <Notice text={REVIEW_TEXTS.PACKAGE_NOT_SOLD_TEXT} title={REVIEW_TEXTS.PACKAGE_NOT_SOLD} />
      ) : (
        // What is being ordered stays as it is.
        <View pointerEvents={purchase.isPaying ? 'none' : 'auto'} style={styles.cards}>
          <OwnerPaymentNotices item={item ?? {}} />
          <OrderReviewListingCard item={item} onUploadListing={onUploadListing} service={service} />
          <SelectedPackageCard
            onChange={terms.isPkgChangeable && packages.length > 1 ? packageSheet.open : undefined}
            plan={plan}
          />
          {/* With a discount of its own, an upgrade or a renewal is ordered alone. */}
          {!price.savings.special && <AddOnsRow data={plan.addOnData as readonly AddOnCombo[] | undefined} />}
          {!plan.blockedAllDiscount && !terms.isPkgChangeable && <OffersCard offers={offers} wish={wish} />}
          <PriceBreakupCard
            order={order}
            paymentBlockedStr={paymentBlockedStr || (isFree ? paymentStatusConstant.NOTHING_TO_PAY : '')}
          />
          <BillingCityCard
            city={review.city}
            isMissing={review.isCityMissing}
            onSelectCity={review.setCity}
            service={service}
          />
          <OrderReviewTermsFooter order={order} />
        </View>
      )}
      <PackageChangeSheet
        chosen={plan.name}
        onChoose={review.changePackage}
        packages={packages}
        sheet={packageSheet}
      />
      {renderEnd()}
    </Screen>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: ROLES.light.page },
  page: { padding: 16 },
  cards: { rowGap: 12 },
});
