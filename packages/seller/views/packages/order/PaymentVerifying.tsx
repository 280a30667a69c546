/*
 * Covers the app with a spinner and a text while `ownerPayment.isVerifying` is true in the store,
 * and renders nothing otherwise. It takes no props: `setIsVerifying` turns it on and off from
 * elsewhere, so it only has to be mounted.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TP_LOADER_TEXT } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** Lies over the app for as long as nobody knows how a payment has ended. */
export const PaymentVerifying = () => {
  const isVerifying = useSellerSelector(({ ownerPayment }) => ownerPayment.isVerifying);
  // This comes after the hook, as React needs the same hooks on each render. Leaving here also
  // unmounts the BackHandler, which has a say over the back button only during the wait.
  if (!isVerifying) return null;
  return (
    <LoaderCover style={styles.shade} testID="payment_verifying">
      <BackHandler />
      <View accessibilityLiveRegion="polite" style={styles.box}>
        <ActivityIndicator color={ROLES.light.accent} size="large" />
        <RoleText style={styles.text}>{TP_LOADER_TEXT}</RoleText>
      </View>
    </LoaderCover>
  );
};

const styles = StyleSheet.create({
  shade: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black60 },
  box: { gap: 16, margin: 32, padding: 24, borderRadius: 12, backgroundColor: ROLES.light.card },
  text: { textAlign: 'center' },
});
