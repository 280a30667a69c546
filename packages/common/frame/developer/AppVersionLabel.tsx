/*
 * Shows the build as a pressable bar that navigates to the developer menu, or nothing at all when
 * the developer tools are off. The check sits in an outer component and the hook in an inner one,
 * so the navigation is only asked for when the bar is drawn.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { isDevQAEnabled } from '../../platform/buildConfig';
import { deviceInfo } from '../../platform/deviceInfo';
import { PressArea } from '../../ui/buttons/PressArea';
import { BaseText } from '../../ui/text/BaseText';
import { COLORS } from '../../ui/theme/COLORS';
import { FONTS } from '../../ui/theme/FONTS';
import { scale } from '../../ui/theme/wholeScaling';

/**
 * Both styles come after the defaults and override them: `style` for the bar, `textStyle` for the
 * text.
 */
interface AppVersionLabelProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Version 1.2 with build number 34 gives 'v1.2-34'. Without a version the text is empty, rather
 * than a lone 'v' and build number.
 */
const versionText = (): string => {
  const version = deviceInfo.version();
  return version ? `v${version}-${deviceInfo.buildNumber()}` : '';
};

/**
 * Must stand inside a navigator, as `useNavigation` throws elsewhere. The navigator also needs a
 * route called 'DEVELOPER_MENU'.
 */
const Label = ({ style, textStyle }: AppVersionLabelProps) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <PressArea
      accessibilityHint="Opens the developer menu"
      activeOpacity={0.7}
      onPress={() => navigation.navigate('DEVELOPER_MENU')}
      style={[styles.bar, style]}
      testID="appVersion"
    >
      <BaseText look={[styles.text, textStyle]}>{versionText()}</BaseText>
    </PressArea>
  );
};

/** Says to testers which build they have, and opens their menu. A release build has neither. */
export const AppVersionLabel = (props: AppVersionLabelProps) =>
  isDevQAEnabled() ? <Label {...props} /> : null;

const styles = StyleSheet.create({
  bar: { height: scale(40), alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  text: { fontFamily: FONTS.appFont, fontSize: 13, color: COLORS.black2 },
});
