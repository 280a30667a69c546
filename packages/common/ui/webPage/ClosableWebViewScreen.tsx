/*
 * Shows the page of the route's `url` below a header with a cross, and gives the cross and the
 * phone's back button the same `close`. The address goes on to `WebPage` as it came, and there it
 * is decided whether it is framed, refused or, when missing, left blank.
 */
import { useEffect } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { backPress } from '../../frame/navigation/backPress';
import { clearCookies } from '../../platform/cookies';
import { BackButton } from '../buttons/BackButton';
import { ScreenHeader } from '../headers/ScreenHeader';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import { BackHandler } from '../sheets/BackHandler';
import { WebPage } from './WebPage';

interface ClosableWebViewScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: { url?: string } };
}

/** A web page on the whole screen. The next one starts without its cookies. */
export const ClosableWebViewScreen = ({ navigation, route }: ClosableWebViewScreenProps) => {
  // The effect does nothing but return `clearCookies`, so React runs it as the cleanup when the
  // screen goes. The empty list keeps a rerender from clearing cookies under a page that is still
  // in use.
  useEffect(() => clearCookies, []);
  const close = (): void => backPress(navigation);
  return (
    <View style={styles.screen}>
      <BackHandler onBackPress={close} />
      <ScreenHeader
        headerLeft={
          <BackButton
            accessibilityLabel="Close"
            hitSlop={12}
            iconImage={COMMON_ICONS.closeWhite}
            imageStyle={styles.icon}
            onPress={close}
            style={[styles.icon, styles.close]}
          />
        }
      />
      <WebPage url={route.params?.url} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { marginLeft: 10 },
  icon: { width: 30, height: 30 },
});
