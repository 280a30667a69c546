/*
 * Tells how a purchase ended, and offers the step that fits: the listings after a payment, another
 * check while it is unconfirmed, another try otherwise. What it shows follows from the route's
 * params, so a check that finds something new rewrites the params and the same page changes its
 * look. The wish in them travels on to the check and to the retry, which buys the same package
 * again through checkOutDirectly.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { openFrontWith } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { OrderEnd } from '../order/OwnerOrder';
import { checkOwnerPayment, getMayRetry } from '../order/verifyOwnerPayment';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { listingServiceOf } from '../review/listingServiceOf';
import { checkOutDirectly, statusOf } from './checkOutDirectly';
import type { CheckoutRoutes } from './checkoutRoutes';

const { PAY_FAILED, IT_SEEMS_WRONG, TRY_DIFFERENT, RETRY_PAYMENT, THANKS_FOR_PAYMENT, GO_TO_MY_LISTING } =
  paymentStatusConstant;
const { danger, quiet, success } = ROLES.light;

const SIZE = 64;

/**
 * The Record makes the compiler ask for a look for each OrderEnd. Only "paid" has no text, as its
 * text needs the name of the package.
 */
const LOOKS = {
  paid: { Icon: CircleCheck, color: success, title: THANKS_FOR_PAYMENT },
  failed: {
    Icon: CircleAlert,
    color: danger,
    title: PAY_FAILED,
    text: `${IT_SEEMS_WRONG}\n${TRY_DIFFERENT}`,
  },
  left: {
    Icon: CircleAlert,
    color: quiet,
    title: 'You haven’t paid yet',
    text: 'You left before the payment. Nothing was taken from your account.',
  },
  unconfirmed: {
    Icon: Clock,
    color: quiet,
    title: 'Your payment isn’t confirmed yet',
    text: 'Your bank may have taken the money. Please don’t pay again until we know: you find this payment on your home, too.',
  },
} as const satisfies Record<OrderEnd, object>;

/** How the purchase of a package has ended. */
export const PaymentStatusScreen = ({
  route: { params },
}: {
  route: { params: CheckoutRoutes['PAYMENT_STATUS_SCREEN'] };
}) => {
  // Params without an end fall back on paymentStatus: true reads as "paid", false as "failed". So
  // "left" and "unconfirmed" show only when they are named.
  const { paymentStatus, packageName, wish = {}, end = paymentStatus ? 'paid' : 'failed' } = params;
  const navigation = useSellerNavigation();
  const store = useStore<SellerState>();
  // Matters only for an unconfirmed payment, where a second try could pay twice; "failed" and
  // "left" offer the retry without it.
  const mayRetry = useSellerSelector((state) => getMayRetry(state, wish));
  const [isChecking, setChecking] = useState(false);
  const [isUnchanged, setUnchanged] = useState(false);
  const { Icon, color, title, ...more } = LOOKS[end];
  // The test for "text" also narrows the type: without one, the look is that of "paid".
  const text = 'text' in more ? more.text : paymentStatusConstant.PKG_BENEFITS_START_SOON(packageName);

  const check = async (): Promise<void> => {
    setChecking(true);
    const found = await checkOwnerPayment(store, wish);
    setChecking(false);
    // Remembers that the answer was the same as before, so the page can say that it has asked. Any
    // other end takes the note away.
    setUnchanged(found === 'unconfirmed');
    // statusOf gives all four params, so none of the old end stays behind when they are merged.
    navigation.setParams(statusOf(wish, found));
  };
  // Goes back first, so the new purchase begins from the page beneath, and its own status page
  // doesn't come to lie on this one.
  const retry = (): void => {
    navigation.goBack();
    // The wish carries the offer and add-ons it was begun with, so what is chosen by now doesn't
    // change it.
    void checkOutDirectly(wish, store);
  };
  // A wish without a service opens the listings for rent.
  const showListings = (): void =>
    openFrontWith({
      screen: 'listingsTab',
      params: { service: listingServiceOf(wish.service || SELLER_CONSTANTS.SERVICE_RENT) },
    });

  return (
    <Screen contentStyle={styles.page} testID={`payment_${end}`}>
      <View accessibilityLiveRegion="polite" style={styles.told}>
        <Icon color={color} size={SIZE} />
        <RoleText kind="title" style={styles.text}>
          {title}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {text}
        </RoleText>
        {isUnchanged && !isChecking && (
          <RoleText kind="note" style={styles.text} tone="quiet">
            We have just asked. There is nothing new yet.
          </RoleText>
        )}
      </View>
      {end === 'paid' && (
        <PrimaryButton onPress={showListings} testID="payment_listings" title={GO_TO_MY_LISTING} />
      )}
      {end === 'unconfirmed' && (
        <PrimaryButton
          isBusy={isChecking}
          onPress={() => void check()}
          testID="payment_check"
          title="Check again"
        />
      )}
      {(end === 'failed' || end === 'left') && (
        <PrimaryButton onPress={retry} testID="payment_retry" title={RETRY_PAYMENT} />
      )}
      {end === 'unconfirmed' && mayRetry && (
        <ActionButton
          containerStyle={styles.second}
          disabled={isChecking}
          onPress={retry}
          testID="payment_retry"
          title={RETRY_PAYMENT}
          titleColor={ROLES.light.accent}
          titleStyle={TEXT_STYLES.button}
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  told: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 24 },
  text: { textAlign: 'center' },
  second: { height: 48, marginTop: 8, backgroundColor: 'transparent' },
});
