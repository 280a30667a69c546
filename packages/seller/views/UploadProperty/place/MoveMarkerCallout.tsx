/*
 * Draws a white bubble of text with an arrow below it, centred under the box. It takes no touches,
 * so a drag that begins on it reaches what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';

/** Points at the marker, and says what to do with it. */
export const MoveMarkerCallout = () => (
  <View style={styles.callout}>
    <View style={styles.box}>
      <RoleText kind="note" style={styles.text}>
        {uploadPropertyConstants.MOVE_MARKER_INFO}
      </RoleText>
    </View>
    <View style={styles.arrow} />
  </View>
);

/**
 * The arrow has no size of its own: its white top border between two transparent side borders
 * leaves a triangle 20 wide and 10 high that points down.
 */
const styles = StyleSheet.create({
  callout: { alignItems: 'center', pointerEvents: 'none' },
  box: {
    width: 250,
    padding: 10,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.2)',
  },
  text: { textAlign: 'center' },
  arrow: {
    borderTopWidth: 10,
    borderRightWidth: 10,
    borderLeftWidth: 10,
    borderTopColor: COLORS.white,
    borderRightColor: 'transparent',
    borderLeftColor: 'transparent',
  },
});
