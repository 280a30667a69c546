/*
 * Draws a small outlined label, with an icon before it if one is given. The outer area carries the
 * border and the press, the inner row holds the icon and the text. `containerStyle` comes last in
 * the outer styles, so it wins over the border props as well.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { MaybePressArea } from '../buttons/MaybePressArea';
import type { KitImageSource } from '../images/KitImage';
import { KitImage } from '../images/KitImage';
import { BaseText } from '../text/BaseText';
import { Generic } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';
import { Captions } from '../theme/tokens/typography';

interface PillProps {
  label?: string;
  /** An icon before the label. */
  image?: KitImageSource;
  /**
   * Passed on as it is, undefined included: `MaybePressArea` is left to tell a chip from a button.
   */
  onPress?: () => void;
  bold?: boolean;
  borderColor?: string;
  borderRadius?: number;
  /**
   * Apart from `borderColor`: a chip in another colour needs both.
   */
  fontColor?: string;
  isDashedBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An outlined chip. Without `onPress` it is no button. */
export const Pill = ({
  label = '',
  image = '',
  onPress,
  bold = true,
  borderColor = Generic.white80,
  borderRadius = Size.size_16,
  fontColor = Generic.white80,
  isDashedBorder = false,
  containerStyle,
}: PillProps) => {
  // Only the family and the size are taken, so the caption's other settings, such as a line
  // height, don't reach the label.
  const { fontFamily, fontSize } = bold ? Captions.c10_500 : Captions.c10_400;
  return (
    <MaybePressArea
      hitSlop={16}
      onPress={onPress}
      style={[
        Layouts.centerHorizontal,
        styles.pill,
        { borderColor, borderRadius, borderStyle: isDashedBorder ? 'dashed' : 'solid' },
        containerStyle,
      ]}
    >
      <View style={[Layouts.flexRow, Layouts.alignCenter, styles.fitting]}>
        {image !== '' && <KitImage source={image} style={styles.icon} />}
        <BaseText look={[styles.fitting, { fontFamily, fontSize, color: fontColor }]}>{label}</BaseText>
      </View>
    </MaybePressArea>
  );
};

/**
 * `fitting` is needed on the row and on the text alike, since React Native doesn't shrink a view
 * unless told to. With either one missing, a long label would run past the chip's greatest width.
 * The icon has no such style and keeps its size.
 */
const styles = StyleSheet.create({
  // In a row that wraps, a browser gives a long label all the width that it asks for.
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: Size.size_1,
    paddingHorizontal: Size.size_8,
  },
  fitting: { flexShrink: 1 },
  icon: {
    width: Size.size_16,
    height: Size.size_16,
    borderRadius: Size.size_4,
    marginRight: Size.size_8,
  },
});
