/*
 * Shows a web page in a modal window that slides up, under a bar whose one button closes it. It
 * keeps no open state of its own: the button and the window both just call `onClose`, and the page
 * stays until the caller stops rendering it.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { clearCookies } from '@tavreno/common/platform/cookies';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';

/** A web page over whatever is open. The next one starts without its cookies. */
export const WebPageModal = ({ url, onClose }: { url: string; onClose: () => void }) => {
  const { top, bottom } = useDeviceInsets();
  // The effect does nothing on mount; it hands `clearCookies` to React as its cleanup. The cookies
  // therefore last as long as the modal does and go when it unmounts, whichever way it was closed.
  useEffect(() => clearCookies, []);
  return (
    <ModalWindow animationType="slide" onClose={onClose} statusBarTranslucent>
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <View style={[styles.bar, { paddingTop: top }]}>
          <PressArea accessibilityLabel="Close" hitSlop={8} onPress={onClose} style={styles.back}>
            <ArrowLeft color={COLORS.white} size={24} />
          </PressArea>
        </View>
        <WebPage url={url} />
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  bar: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  back: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center', margin: 8 },
});
