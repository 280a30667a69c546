/*
 * Shows a success message in the modal box and closes the box after a fixed time. Mounting starts
 * the timer and unmounting clears it.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * In milliseconds: 3500 keeps the message up for three and a half seconds.
 */
const READ_IN = 3500;

/** Says that only this device is still logged in, and goes by itself. */
export const LogoutConfirmation = () => {
  useEffect(() => {
    const timer = setTimeout(() => hideModal(), READ_IN);
    // `hideModal` names no modal, so a timer that outlived this one could close whatever is shown
    // next.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View accessibilityLiveRegion="polite" style={styles.sheet} testID="logoutConfirmation">
      <CircleCheck color={ROLES.light.card} fill={ROLES.light.success} size={50} />
      <RoleText kind="heading" style={styles.text}>
        {SELLER_CONSTANTS.LOGGED_OUT_ALL_OTHER_DEVICES_SUCCESS}
      </RoleText>
    </View>
  );
};
LogoutConfirmation.displayName = 'LogoutConfirmation';

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', rowGap: 16, padding: 32, backgroundColor: ROLES.light.card },
  text: { fontSize: 18, textAlign: 'center' },
});
