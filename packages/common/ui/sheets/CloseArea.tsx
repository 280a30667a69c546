import { StyleSheet } from 'react-native';
import { BUTTONS_TXT } from '../../shared/strings/BUTTONS_TXT';
import { PressTarget } from '../buttons/PressTarget';

/** The room around a sheet, a dialog or a list: a press there closes it. */
export const CloseArea = ({ onPress }: { onPress: () => void }) => (
  <PressTarget accessibilityLabel={BUTTONS_TXT.CLOSE} onPress={onPress} role="button" style={styles.area} />
);

// A browser would frame the whole screen when it opens.
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
});
