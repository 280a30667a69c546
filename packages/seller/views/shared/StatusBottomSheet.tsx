import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

interface StatusBottomSheetProps {
  statusIcon: KitImageSource;
  headerText: string;
  subHeaderText: string;
  buttonText?: string;
  onButtonPress?: () => void;
  buttonColor?: string;
  buttonTextColor?: string;
  /** Between the texts. */
  gapBetween?: number;
  tintColor?: string;
  headerTextStyle?: StyleProp<TextStyle>;
}

/** What a sheet holds that says how something has ended. */
export const StatusBottomSheet = ({
  statusIcon,
  headerText,
  subHeaderText,
  buttonText = SELLER_CONSTANTS.DONE,
  onButtonPress,
  buttonColor = VELTO_COLORS.purple2,
  buttonTextColor = VELTO_COLORS.white,
  gapBetween = 16,
  tintColor,
  headerTextStyle,
}: StatusBottomSheetProps) => (
  <View style={styles.content}>
    <KitImage source={statusIcon} style={styles.icon} tintColor={tintColor} />
    <View style={{ rowGap: gapBetween }}>
      <BaseText accessibilityRole="header" look={[styles.header, headerTextStyle]}>
        {headerText}
      </BaseText>
      <BaseText look={styles.subHeader}>{subHeaderText}</BaseText>
    </View>
    <AppButton
      backgroundColor={buttonColor}
      containerStyle={styles.button}
      onPress={onButtonPress}
      title={buttonText}
      titleColor={buttonTextColor}
    />
  </View>
);

const centred = { textAlign: 'center' } as const;
const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 24, backgroundColor: ROLES.light.card },
  icon: { alignSelf: 'center', width: 50, height: 50 },
  header: {
    ...centred,
    fontFamily: FONTS.appFontMedium,
    fontSize: 18,
    lineHeight: 24,
    color: ROLES.light.text,
  },
  subHeader: {
    ...centred,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 20,
    color: ROLES.light.quiet,
  },
  button: { height: 48, marginTop: 8 },
});
