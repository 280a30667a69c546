/*
 * Draws one line of a list of reasons: an icon in a tinted circle, with a title and a smaller text
 * beside it, sliding in from the right after `delay`. The row keeps no state, and the caller
 * staggers several rows by giving them different delays.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface LoginInfoRowProps {
  info: { image: LucideIcon; mainText: string; subText: string };
  /** Of its entrance, in milliseconds. */
  delay?: number;
  /**
   * Listed after the row's own style for the second text.
   */
  subTextStyle?: StyleProp<TextStyle>;
  isSeller?: boolean;
}

/**
 * Read once as the module loads, from the light roles, so the colours don't follow the theme of
 * the device.
 */
const { accent, quiet, text, tint } = ROLES.light;

/** A reason to log in. */
export const LoginInfoRow = ({ info, delay = 100, subTextStyle, isSeller = false }: LoginInfoRowProps) => {
  const { image: Icon, mainText, subText } = info;
  // Circle, corner and icon follow from this one number: 50 gives a radius of 25 and an icon of
  // 25, and 32 gives 16 and 16.
  const size = isSeller ? 50 : 32;
  return (
    <Animated.View entering={FadeInRight.delay(delay)} style={styles.row}>
      <View
        style={[
          styles.icon,
          { width: size, height: size, borderRadius: size / 2, marginRight: isSeller ? 20 : 19 },
        ]}
      >
        <Icon color={accent} size={size / 2} />
      </View>
      <View style={styles.words}>
        <BaseText look={styles.main} numberOfLines={1}>
          {mainText}
        </BaseText>
        <BaseText look={[styles.sub, subTextStyle]} numberOfLines={2}>
          {subText}
        </BaseText>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center', backgroundColor: tint },
  words: { flex: 1 },
  main: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 16, color: text },
  sub: { marginTop: 4, fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16, color: quiet },
});
