/*
 * Draws a full-width pressable row on the shop's card, with an optional icon before its title.
 * What a press does is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { sectionStyles } from './sectionStyles';
import { TpProductBg } from './TpProductBg';

interface TpV2CardElementProps {
  title: string;
  /**
   * An image source in the numeric form React Native gives bundled assets. It is compared with
   * undefined rather than tested for truth, so an id of 0 would still draw.
   */
  leftIcon?: number;
  onPress: () => void;
  testID?: string;
}

/** A line that leads further. */
export const TpV2CardElement = ({ title, leftIcon, onPress, testID }: TpV2CardElementProps) => (
  <PressArea activeOpacity={0.8} onPress={onPress} style={sectionStyles.section} testID={testID}>
    <TpProductBg>
      <View style={styles.row}>
        {leftIcon !== undefined && <KitImage source={leftIcon} style={styles.icon} />}
        <BaseText look={styles.title}>{title}</BaseText>
      </View>
    </TpProductBg>
  </PressArea>
);

/**
 * The height is a minimum, so a title that wraps can make the row taller.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  icon: { width: 16, height: 16 },
  title: { ...Buttons.b14_500, flex: 1, color: Generic.white100 },
});
