/*
 * Draws a sheet over a dimmed page that asks the owner to set the location, and reports to
 * analytics when it is shown and when its button is pressed. The button leads on to the landmark
 * search with the same params, while a press on the area around the sheet goes back. It changes
 * nothing in the store; it only reads the profile and the login state for the event.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { getProfileIdAndLoginState } from '../state/uploadPropertySelectors';
import { BottomFormCta } from '../steps/BottomFormCta';
import type { LocationRoutes } from './locationRoutes';

interface LocationNudgeSheetProps {
  /**
   * The sheet may be opened without params; spreading undefined then gives an empty record for the
   * next screen.
   */
  route: { params?: LocationRoutes['LOCATION_NUDGE_SHEET'] };
}

const { HELP_US_LOCATE_UR_PROPERTY, NUDGE_MODAL_DESCRIPTION, SET_LOCATION } = uploadPropertyConstants;

/** Asks for the place of a property of which only the locality is known. */
export const LocationNudgeSheet = ({ route: { params } }: LocationNudgeSheetProps) => {
  const { getState } = useStore<SellerState>();
  const navigation = useSellerNavigation();
  const { bottom } = useDeviceInsets();
  // The handler for Back is empty on purpose of the call itself: here, going back is wired to
  // CloseArea alone.
  useFocusedBack(() => {});
  // The empty list of dependencies ties the event to the mounting of the sheet, so further renders
  // don’t count as being shown again.
  useEffect(() => trackEvent(EC.LOCALITY, EA.NUDGE_SHOWN), []);
  const goOn = (): void => {
    const label = { cta_name: 'Set location', screen_name: 'PRICE_DETAILS' };
    // The state is read at the press, so the event carries the login state of that moment and not
    // that of the first render.
    trackEvent(EC.LOCALITY, EA.NUDGE_CLICK, { ...label, ...getProfileIdAndLoginState(getState()) });
    // The search takes the place of the sheet in the stack, so Back from there leads to the screen
    // beneath and doesn’t ask again.
    navigation.replace('SEARCH_LANDMARK', { ...params });
  };
  // The sheet’s padding grows with the inset of the device, so the button stays clear of its lower
  // edge: an inset of 34 gives 50.
  return (
    <View style={styles.page}>
      <CloseArea onPress={() => navigation.goBack()} />
      <View
        accessibilityViewIsModal
        style={[styles.sheet, { paddingBottom: 16 + bottom }]}
        testID="locationNudge"
      >
        <DragHandle style={styles.handle} />
        <CircleAlert color={COLORS.melt_orange} size={40} />
        <RoleText kind="title" style={styles.title}>
          {HELP_US_LOCATE_UR_PROPERTY}
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          {NUDGE_MODAL_DESCRIPTION}
        </RoleText>
        <BottomFormCta
          onPress={goOn}
          removeBottomLine
          style={styles.button}
          testID="setLocation"
          title={SET_LOCATION}
        />
      </View>
    </View>
  );
};

/**
 * The page pushes the sheet to the bottom and dims what is behind it: b3 is 179 of 255, about 70%
 * black.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#000000b3' },
  sheet: {
    alignItems: 'center',
    rowGap: 10,
    paddingHorizontal: 25,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: ROLES.light.card,
  },
  handle: { width: 30 },
  title: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 20, backgroundColor: COLORS.purple },
});
