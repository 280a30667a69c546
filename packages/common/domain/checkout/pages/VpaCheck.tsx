/*
 * Draws a dimmed backdrop with a white box in its middle, which holds a spinner, a heading and the
 * UPI id in question. It keeps no state and starts no check: VpaVerifyModal decides when it is
 * seen and which id it names.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';

/** Covers the page while a UPI id is checked. */
export const VpaCheck = ({ vpa }: { vpa: string }) => (
  <View style={styles.backdrop}>
    <View accessibilityLiveRegion="polite" style={styles.box} testID="checkout_verifying">
      <ActivityIndicator color={COLORS.purple} size="large" />
      <RoleText kind="heading" style={styles.text}>
        {checkoutStrings.vry_upi_id_mobile_no}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {vpa}
      </RoleText>
    </View>
  </View>
);

/**
 * The backdrop has flex 1 to fill the window around it.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black60 },
  box: {
    width: 260,
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 16,
    backgroundColor: COLORS.white,
  },
  text: { textAlign: 'center' },
});
