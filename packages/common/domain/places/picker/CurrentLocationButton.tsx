import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NewBridgeModule } from '../../../platform/NewBridgeModule';
import { findPosition, type PhonePosition } from '../../../platform/position';
import { showAlert } from '../../../platform/showAlert';
import { PressArea } from '../../../ui/buttons/PressArea';
import { getLoaderShowing } from '../../../ui/loaders/commonLoader';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import { showNewToast } from '../../../ui/toasts/toastActions';

/** Asks the phone where it is. Who refuses is told where to change that, and goes on without. */
export const CurrentLocationButton = ({ onFound }: { onFound: (position: PhonePosition) => void }) => {
  const { accent } = useRoles();
  const dispatch = useDispatch();
  const [isSearching, setSearching] = useState(false);
  // The back end is asked which place lies there.
  const isBusy = useSelector(getLoaderShowing) || isSearching;
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const search = async (): Promise<void> => {
    setSearching(true);
    const position = await findPosition().catch(() => 'unknown' as const);
    // Somebody typed meanwhile, or went away.
    if (hasLeft.current) return;
    setSearching(false);
    if (position === 'unknown') dispatch(showNewToast('Unable to locate you. Please try again later.'));
    else if (position !== 'refused') onFound(position);
    else
      showAlert('', 'Allow access to your location in the settings to find homes near you.', [
        { text: 'Not now' },
        { text: 'Open settings', onPress: () => NewBridgeModule.openSettings() },
      ]);
  };

  return (
    <PressArea
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      onPress={() => void search()}
      style={styles.button}
      testID="currentLocation"
    >
      {isBusy ? <ActivityIndicator color={accent} size={18} /> : <LocateFixed color={accent} size={18} />}
      <RoleText tone="accent">Use my current location</RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 47 },
});
