/*
 * Asks a yes-or-no question over a dimmed page and starts the sign-out on yes. The parent owns the
 * visibility: "No", the close area and the window's own close just call closeModals, and "Yes"
 * calls it before anything else. The small loader goes up before the sign-out is dispatched, and
 * comes down in the callback handed to that action, after a fixed wait.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ACCOUNT_IMAGES } from '@tavreno/common/domain/accounts/ACCOUNT_IMAGES';
import { POCLoginActions } from '@tavreno/common/frame/state/common/POCLoginActions';
import { setIsRentPaidInNative } from '@tavreno/common/platform/setIsRentPaidInNative';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../shared/payRentEvents';
import { togglePOCSmallLoader } from '../state/POCActions';

/**
 * The component holds no state of its own: it can only ask the parent to turn showLogoutModal off.
 */
interface ProfileLogoutModalProps {
  showLogoutModal: boolean;
  closeModals: () => void;
}

/** What the sign-out clears is redrawn by then. */
const SETTLED = 1500;

/** Asks before it signs a payer out. */
export const ProfileLogoutModal = ({ showLogoutModal, closeModals }: ProfileLogoutModalProps) => {
  const dispatch = useDispatch();

  // The loader is dispatched ahead of signOutInit, so it is already up when the sign-out begins.
  const signOut = (): void => {
    closeModals();
    trackEvent(EC.POC_PROFILE, EA.LOGOUT_CLICKED);
    dispatch(togglePOCSmallLoader(true));
    // Until the sign-out calls this, the loader stays up. The timer isn't tied to the component:
    // it works through the store, so it still finishes if the modal is unmounted meanwhile, as
    // happens when the tab changes to its guest view.
    const callback = (): void => {
      setTimeout(() => {
        setIsRentPaidInNative(false);
        dispatch(togglePOCSmallLoader(false));
      }, SETTLED);
    };
    dispatch(POCLoginActions.signOutInit({ callback }));
  };

  return (
    <ModalWindow animationType="fade" onClose={closeModals} transparent visible={showLogoutModal}>
      <DarkLook value>
        <View style={styles.page}>
          <CloseArea onPress={closeModals} />
          <View style={[styles.card, { top: 0.4 * getHeight() }]} testID="logoutModal">
            <KitImage source={ACCOUNT_IMAGES.leaving} style={styles.picture} />
            <RoleText kind="heading" style={styles.question}>
              {otherServicesStrings.areYouSure}
            </RoleText>
            <View style={styles.buttons}>
              <PressArea onPress={closeModals} style={[styles.button, styles.outlined]}>
                <RoleText>{otherServicesStrings.no}</RoleText>
              </PressArea>
              <PressArea onPress={signOut} style={[styles.button, styles.filled]} testID="logoutYes">
                <RoleText>{otherServicesStrings.yes}</RoleText>
              </PressArea>
            </View>
          </View>
        </View>
      </DarkLook>
    </ModalWindow>
  );
};

/**
 * The card leaves 40 free on each side: in a window 360 wide it is 280 wide, its padding leaves
 * 240, and the two buttons with their gap of 12 get 114 each. The page's colour is black at about
 * 70% opacity.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000b3' },
  card: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    width: WINDOW_WIDTH - 80,
    padding: 20,
    borderRadius: 16,
    backgroundColor: ROLES.dark.card,
  },
  picture: { width: 48, height: 48 },
  question: { marginVertical: 16, textAlign: 'center' },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', columnGap: 12 },
  button: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  outlined: { borderWidth: 1, borderColor: ROLES.dark.line },
  filled: { backgroundColor: COLORS.purple },
});
