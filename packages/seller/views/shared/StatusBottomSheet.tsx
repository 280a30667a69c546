/*
 * Lays out an icon, a header with a smaller text, and one button in a column, for a sheet that
 * reports an outcome. It holds no state and doesn't close anything: the button just calls what the
 * parent passed. Colours, label and spacing have defaults, so a plain use needs only the icon and
 * the two texts.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { HeaderSubHeaderText, type BoldIndexes } from './HeaderSubHeaderText';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

interface StatusBottomSheetProps {
  statusIcon: KitImageSource;
  headerText: string;
  subHeaderText: string;
  /**
   * The default label stands in only when this is left out; an empty text is kept.
   */
  buttonText?: string;
  /**
   * Whoever shows the sheet has to close it from here.
   */
  onButtonPress?: () => void;
  buttonColor?: string;
  buttonTextColor?: string;
  /** Between the texts. */
  gapBetween?: number;
  tintColor?: string;
  /**
   * Reaches the header alone, not the text below it.
   */
  headerTextStyle?: StyleProp<TextStyle>;
  /** Of the words, by their places from 0. */
  headerBoldIndexes?: BoldIndexes;
  /** For what is a picture rather than an icon. */
  iconStyle?: StyleProp<ImageStyle>;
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
  headerBoldIndexes,
  iconStyle,
}: StatusBottomSheetProps) => (
  <View style={styles.content}>
    <KitImage
      resizeMode="contain"
      source={statusIcon}
      style={[styles.icon, iconStyle]}
      tintColor={tintColor}
    />
    <HeaderSubHeaderText
      gapBetween={gapBetween}
      headerBoldIndexes={headerBoldIndexes}
      headerText={headerText}
      headerTextStyle={headerTextStyle}
      subHeaderText={subHeaderText}
    />
    <AppButton
      backgroundColor={buttonColor}
      containerStyle={styles.button}
      onPress={onButtonPress}
      title={buttonText}
      titleColor={buttonTextColor}
    />
  </View>
);

/**
 * The button's margin adds to the row gap, so 16 + 8 = 24 lie between the texts and the button.
 */
const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 24, backgroundColor: ROLES.light.card },
  icon: { alignSelf: 'center', width: 50, height: 50 },
  button: { height: 48, marginTop: 8 },
});
