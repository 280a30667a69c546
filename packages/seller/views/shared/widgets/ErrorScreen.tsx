/*
 * Fills the screen with an alert icon, a fixed heading and, if the route brings one, a message.
 * The cross and the back handler share one function that goes back in the navigation.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { useBackHandler } from './useBackHandler';

interface ErrorScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  /**
   * Without parameters, or with an empty message, the heading stands alone.
   */
  route: { params?: { message?: string } };
}

/** In place of a page that can’t be shown. */
export const ErrorScreen = ({ navigation, route: { params } }: ErrorScreenProps) => {
  const close = (): boolean => {
    navigation.goBack();
    // By React Native’s convention, true tells that the back press has been dealt with, so no
    // further handler acts on it.
    return true;
  };
  useBackHandler(close);
  return (
    <SafeAreaView edges={['top', 'right', 'left']} style={styles.screen}>
      <View style={styles.bar}>
        <PressArea accessibilityLabel="Close" hitSlop={12} onPress={close}>
          <X color={ROLES.light.text} size={24} />
        </PressArea>
      </View>
      <View style={styles.content}>
        <CircleAlert color={ROLES.light.danger} size={100} strokeWidth={1} />
        <BaseText look={styles.heading}>{SELLER_CONSTANTS.ERROR_STRING}</BaseText>
        {params?.message ? <BaseText look={styles.message}>{params.message}</BaseText> : null}
      </View>
    </SafeAreaView>
  );
};

/**
 * The const assertion keeps the alignment a literal type; as a plain string it would not fit a
 * text style.
 */
const text = { textAlign: 'center', color: ROLES.light.text } as const;
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20, backgroundColor: ROLES.light.card },
  bar: { height: 25, marginTop: 20, alignItems: 'flex-end' },
  content: { marginTop: '30%', alignItems: 'center' },
  heading: { ...text, marginTop: 25, fontFamily: FONTS.appFontMedium, fontSize: 16 },
  message: { ...text, marginTop: 15, fontFamily: FONTS.appFont, fontSize: 14 },
});
