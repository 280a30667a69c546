/*
 * Centres a picture over a title, for the top of a sheet. When neither source is given, a plain
 * block takes the picture's place with the same standard size and margin, so the title stands
 * where it would under a picture.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Size } from '@tavreno/common/ui/theme/tokens/Size';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpV2ModalHeaderProps {
  icon?: number;
  /** Goes before `icon`. */
  urlIcon?: string;
  title?: string;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Stands over what a sheet of the plan's pages says. */
export const TpV2ModalHeader = ({ icon, urlIcon = '', title = '', iconStyle }: TpV2ModalHeaderProps) => {
  // `||` and not `??`, because `urlIcon` is an empty string by default and must then give way to
  // `icon`. If that is missing too, the placeholder is drawn.
  const source = urlIcon || icon;
  return (
    <View style={styles.header}>
      {source ? (
        <KitImage resizeMode="contain" source={source} style={[styles.icon, iconStyle]} />
      ) : (
        <View style={[styles.icon, styles.placeholder]} testID="tpV2ModalHeaderPlaceholder" />
      )}
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: Size.size_32, height: Size.size_32, marginBottom: Size.size_16 },
  placeholder: { borderRadius: Size.size_8, backgroundColor: Generic.white100 },
  title: { ...Titles.t16_500, color: Generic.white80, textAlign: 'center' },
});
