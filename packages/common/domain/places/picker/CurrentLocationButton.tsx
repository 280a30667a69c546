import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NewBridgeModule } from '../../../platform/NewBridgeModule';
import { findPosition, type PhonePosition } from '../../../platform/position';
import { showAlert } from '../../../platform/showAlert';
import { whenIdle } from '../../../platform/whenIdle';
import { PressArea } from '../../../ui/buttons/PressArea';
import { getLoaderShowing } from '../../../ui/loaders/commonLoader';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import { showNewToast } from '../../../ui/toasts/toastActions';

const TITLE = 'Use my current location';

interface CurrentLocationButtonProps {
  onFound: (position: PhonePosition) => void;
  /** Only the sign, for the end of a line. */
  isSmall?: boolean;
  /** It asks by itself, as soon as this holds: then nobody is told why there is no answer. */
  asksItself?: boolean;
  /** The caller looks up what lies there. */
  isLookingUp?: boolean;
}

/** Asks the phone where it is. Who refuses is told where to change that, and goes on without. */
export const CurrentLocationButton = ({
  onFound,
  isSmall = false,
  asksItself = false,
  isLookingUp = false,
}: CurrentLocationButtonProps) => {
  const { accent } = useRoles();
  const dispatch = useDispatch();
  const [isSearching, setSearching] = useState(false);
  // The back end is asked which place lies there.
  const isBusy = useSelector(getLoaderShowing) || isSearching || isLookingUp;
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const search = async (isQuiet = false): Promise<void> => {
    setSearching(true);
    const position = await findPosition().catch(() => 'unknown' as const);
    // Somebody typed meanwhile, or went away.
    if (hasLeft.current) return;
    setSearching(false);
    if (isQuiet && typeof position === 'string') return;
    if (position === 'unknown') dispatch(showNewToast('Unable to locate you. Please try again later.'));
    else if (position !== 'refused') onFound(position);
    else
      showAlert('', 'Allow access to your location in the settings to find homes near you.', [
        { text: 'Not now' },
        { text: 'Open settings', onPress: () => NewBridgeModule.openSettings() },
      ]);
  };

  const searchItself = useEffectEvent(() => void search(true));
  useEffect(() => {
    // The page comes first.
    if (asksItself) whenIdle(() => searchItself());
  }, [asksItself]);

  return (
    <PressArea
      accessibilityLabel={isSmall ? TITLE : undefined}
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      hitSlop={isSmall ? 12 : undefined}
      onPress={() => void search()}
      style={!isSmall && styles.button}
      testID="currentLocation"
    >
      {isBusy ? <ActivityIndicator color={accent} size={18} /> : <LocateFixed color={accent} size={18} />}
      {!isSmall && <RoleText tone="accent">{TITLE}</RoleText>}
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 47 },
});
