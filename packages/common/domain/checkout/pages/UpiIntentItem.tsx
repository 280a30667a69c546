/*
 * Draws one pressable tile: a logo over a name that may take two lines. The entry arrives raw and
 * goes through upiItemMapper, so a tile takes the Android and the iOS shape alike. The press
 * handler is given no entry to work with, so the owner binds the item itself, as UpiPage does.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { upiItemMapper } from './upiApps';

interface UpiIntentItemProps {
  item?: object;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** An app on the phone that can pay by UPI. */
export const UpiIntentItem = ({ item = {}, style, onPress = EMPTY_STATE.METHOD }: UpiIntentItemProps) => {
  const { appName, appLogo } = upiItemMapper(item);
  const styles = intentUpiStyles(style);
  return (
    <PressArea accessibilityLabel={appName} onPress={onPress} style={styles.tile}>
      <KitImage resizeMode="contain" source={appLogo} style={styles.logo} />
      <BaseText look={styles.name} numberOfLines={2}>
        {appName}
      </BaseText>
    </PressArea>
  );
};

/**
 * The owner's style stands last and so wins over the base tile, which is how UpiPage sets the
 * width.
 */
export const intentUpiStyles = (mainStyle?: StyleProp<ViewStyle>) => ({
  tile: [base.tile, mainStyle],
  logo: base.logo,
  name: base.name,
});

const base = StyleSheet.create({
  tile: { alignItems: 'center', gap: 6 },
  logo: { width: 47, height: 47, borderWidth: 1, borderRadius: 8, borderColor: COLORS.paleGrey14 },
  name: {
    ...FONTS.getFontStyle(),
    fontSize: 9,
    lineHeight: 12,
    textAlign: 'center',
    color: COLORS.black2,
  },
});
