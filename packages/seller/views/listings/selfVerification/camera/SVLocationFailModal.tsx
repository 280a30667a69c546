/*
 * Shows a card over the camera that offers another try or verifying later. It closes nothing
 * itself: both buttons only call back, and the parent has to set isVisible to false. It is a plain
 * layer in the screen and not a native modal, so the back button is left to the screen around it.
 */
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PanelButtons } from '../PanelButtons';
import { SVSelector } from '../selfVerification';
import { getTranslation } from '../svTranslation';
import { BackGroundSvg } from './BackGroundSvg';
import { CameraLayer } from './CameraLayer';
import { Turned } from './Turned';

interface SVLocationFailModalProps {
  isVisible?: boolean;
  onTryAgain: () => void;
  /** The phone is held upright. */
  isPotrait?: boolean;
  /** The seller would rather do it later. */
  onClose: () => void;
}

/** The photo was taken too far away from the listing, and isn’t kept. */
export const SVLocationFailModal = ({
  isVisible = false,
  onTryAgain,
  isPotrait = false,
  onClose,
}: SVLocationFailModalProps) => {
  // Read before the early return, so that the hooks run in the same order whether the card is
  // shown or not.
  const lang = useSellerSelector(SVSelector.getSelectedLanguage);
  if (!isVisible) return null;
  // Turned lies inside the layer, so the shade covers the whole screen and only the card turns.
  return (
    <CameraLayer testID="svLocationFail">
      <Turned isSideways={!isPotrait} style={styles.middle}>
        <View style={styles.card}>
          <BackGroundSvg />
          <View>
            <MapPinOff color={ROLES.light.danger} size={40} />
          </View>
          <RoleText kind="heading" style={styles.text}>
            {getTranslation(lang, 'youAreNotHere')}
          </RoleText>
          <RoleText style={styles.text} tone="quiet">
            {getTranslation(lang, isPotrait ? 'potraitNotHereMsg' : 'landscapeNotHereMsg')}
          </RoleText>
          <View style={styles.buttons}>
            <PanelButtons
              main={{ title: getTranslation(lang, 'tryAgain'), onPress: onTryAgain, testID: 'svTakeAgain' }}
              other={{ title: getTranslation(lang, 'verifyLater'), onPress: onClose, testID: 'svNotNow' }}
            />
          </View>
        </View>
      </Turned>
    </CameraLayer>
  );
};

/**
 * The card cuts off the drawing behind it at its rounded corners. In a parent 360 wide it keeps
 * its 320, in one of 320 it shrinks to about 294. The buttons are stretched because the card
 * centres its children, and the two halves need a full width to share.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: 320,
    maxWidth: '92%',
    alignItems: 'center',
    rowGap: 10,
    padding: 20,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', marginTop: 8 },
});
