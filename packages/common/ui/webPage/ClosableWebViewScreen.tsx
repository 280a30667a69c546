import { useEffect } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { backPress } from '../../frame/navigation/backPress';
import { clearCookies } from '../../platform/cookies';
import { Touchable } from '../buttons/Touchable';
import { ScreenHeader } from '../headers/ScreenHeader';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import { KitImage } from '../images/KitImage';
import { BackHandler } from '../sheets/BackHandler';
import { WebPage } from './WebPage';

interface ClosableWebViewScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  route: { params?: { url?: string } };
}

/** A web page on the whole screen. The next one starts without its cookies. */
export const ClosableWebViewScreen = ({ navigation, route }: ClosableWebViewScreenProps) => {
  useEffect(() => clearCookies, []);
  const close = (): void => backPress(navigation);
  return (
    <View style={styles.screen}>
      <BackHandler onBackPress={close} />
      <ScreenHeader
        headerLeft={
          <Touchable accessibilityLabel="Close" onPress={close} style={styles.close}>
            <KitImage source={COMMON_ICONS.closeWhite} style={styles.icon} />
          </Touchable>
        }
      />
      <WebPage url={route.params?.url} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { alignSelf: 'flex-start', marginLeft: 10 },
  icon: { width: 30, height: 30 },
});
