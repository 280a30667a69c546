/*
 * Shows a web page, or HTML that the caller brings along, under a bar with a Close button. That
 * button and the phone's back button share one `close`, so both leave the screen the same way. The
 * parameters may be missing altogether: the bar still stands, and `WebPage` gets neither `html`
 * nor `url`.
 */
import { StyleSheet, View } from 'react-native';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { SAFE_AREA_EDGES } from '@tavreno/common/shared/constants/layout';
import { Touchable } from '@tavreno/common/ui/buttons/Touchable';
import { KIT_IMAGES } from '@tavreno/common/ui/images/KIT_IMAGES';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import type { ShellRoutes } from './shellRoutes';

interface InAppWebViewScreenProps {
  /**
   * No more than `goBack` is asked for, so a plain object with that one function will do in a
   * test.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  route: { params?: ShellRoutes['IN_APP_WEB_VIEW'] };
}

export const InAppWebViewScreen = ({ navigation, route: { params } }: InAppWebViewScreenProps) => {
  const close = (): void => navigation.goBack();
  // Tied to focus, so that a screen lying under another one doesn't answer the back button.
  useFocusedBack(close);
  return (
    <SafeAreaView edges={SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES} style={styles.screen}>
      <View style={styles.bar}>
        <Touchable accessibilityLabel="Close" onPress={close}>
          <KitImage source={KIT_IMAGES.grayCrossBg} style={styles.icon} />
        </Touchable>
      </View>
      <WebPage html={params?.htmlContent} url={params?.url} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: VELTO_COLORS.black2 },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
});
