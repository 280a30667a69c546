/*
 * Draws the logout choice and hands the presses to its owner's callbacks; no logout is carried out
 * here. For the other devices it first reports the press, then reads the phone numbers and email
 * from the store and passes them on. For this device the callback goes straight to the button,
 * with no event sent from here.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';

interface LogoutModalProps {
  /** Without it there is no such choice. */
  onLogoutOtherDevices?: (phoneNumbers: string, email: string | undefined) => void;
  /**
   * The modal doesn't close itself on a press, so both callbacks have to see to that.
   */
  onLogoutThisDevice: () => void;
}

const { EVENT_CATEGORY: EC, EVENT_ACTION: EA, EVENT_LABEL: EL } = Analytics;

/** Asks where somebody wants to be logged out. */
export const LogoutModal = ({ onLogoutOtherDevices, onLogoutThisDevice }: LogoutModalProps) => {
  // The store is taken instead of a selector, since the user's data matters at the press alone and
  // needn't re-render the modal.
  const { getState } = useStore<SellerState>();
  const logoutOthers = (): void => {
    trackEvent(EC.SELLER_DASHBOARD, EA.LOGOUT_FROM_OTHER_DEVICES, EL.logoutOthersCTALabel);
    const state = getState();
    // The button is drawn only when the callback exists, so `?.` is there for the type checker.
    onLogoutOtherDevices?.(UserSelectors.getUserPhoneNos(state), UserSelectors.getEmail(state));
  };
  return (
    <View style={styles.sheet} testID="logoutModal">
      <RoleText kind="heading" style={styles.title}>
        {SELLER_CONSTANTS.LOGOUT_FROM}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {SELLER_CONSTANTS.SELECT_WHERE_YOUR_ACCOUNT_TO_LOGGED_OUT_FROM}
      </RoleText>
      {onLogoutOtherDevices && (
        <PrimaryButton
          onPress={logoutOthers}
          testID="logoutOtherDevices"
          title={BUTTONS_TXT.ALL_OTHER_DEVICES}
        />
      )}
      <ActionButton
        backgroundColor={ROLES.light.tint}
        containerStyle={styles.light}
        onPress={onLogoutThisDevice}
        testID="logoutThisDevice"
        title={BUTTONS_TXT.THIS_DEVICE_ONLY}
        titleColor={COLORS.purple}
        titleStyle={TEXT_STYLES.button}
      />
    </View>
  );
};
LogoutModal.displayName = 'LogoutModal';

/**
 * The margins of `text` bend the row gap of 16: -8 above leaves 8 under the title, and 8 below
 * makes 24 before the first button.
 */
const styles = StyleSheet.create({
  sheet: { rowGap: 16, padding: 24, paddingTop: 40, backgroundColor: ROLES.light.card },
  title: { fontSize: 18, textAlign: 'center' },
  text: { marginTop: -8, marginBottom: 8, textAlign: 'center' },
  light: { height: 48, borderRadius: 8 },
});
