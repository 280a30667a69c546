/*
 * Shows a web page in a sheet over a dimmed background. The window and the area above the sheet
 * both call onClose; the parent has to unmount the modal then, as it keeps no open state itself.
 * Unmounting also clears the cookies.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';

interface TermsWebViewModalProps {
  url: string;
  onClose: () => void;
}

/** The terms, over the page that they belong to. */
export const TermsWebViewModal = ({ url, onClose }: TermsWebViewModalProps) => {
  // Follows the window when it turns. At 400 by 800 the sheet is 395 wide and 640 high, and the
  // 160 left above it close the modal when pressed.
  const { width, height } = useWindowDimensions();
  // The page may have left some.
  useEffect(() => clearCookies, []);
  return (
    <ModalWindow animationType="fade" onClose={onClose} transparent>
      <View style={styles.dim}>
        <PressTarget
          accessibilityLabel="Close"
          accessibilityRole="button"
          onPress={onClose}
          style={styles.above}
        />
        <View style={[styles.sheet, { width: width - 5, height: height * 0.8 }]} testID="orderTerms">
          <WebPage url={url} />
        </View>
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: COLORS.black60 },
  above: { flex: 1 },
  sheet: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.white,
  },
});
