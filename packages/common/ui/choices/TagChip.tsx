/*
 * Draws a pill with a one-line label and, unless switched off, an icon before or after it. Label
 * and icon are separate press areas with separate handlers, and both hand back the same value. The
 * component holds no state; taking a chip away after a press is up to the caller.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { isIos } from '../../platform/platform';
import { MaybePressArea } from '../buttons/MaybePressArea';
import { AppText } from '../text/AppText';
import { COLORS } from '../theme/COLORS';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import { KitImage } from '../images/KitImage';

interface TagChipProps<Value> {
  label: string;
  /** Handed back by both press handlers. */
  value?: Value;
  /**
   * Gets an empty string when the chip was given no value.
   */
  onLabelPress?: (value: Value | '') => void;
  onIconPress?: (value: Value | '') => void;
  icon?: number;
  /** What a press on the icon does, for a screen reader. */
  iconLabel?: string;
  iconStyle?: StyleProp<ImageStyle>;
  iconPosition?: 'start' | 'end';
  showIcon?: boolean;
  filled?: boolean;
  /** Of the fill. On a fill of the caller's the label is black, unless `textStyle` says otherwise. */
  color?: string;
  /** In degrees. */
  rotateIcon?: number;
  fontSize?: number;
  lineHeight?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  iconTestId?: string;
}

/**
 * The comma after `Value` tells the parser of a TSX file that this is a type parameter and not a
 * JSX tag.
 */
export const TagChip = <Value,>({
  label,
  value,
  onLabelPress,
  onIconPress,
  icon,
  iconLabel = `Remove ${label}`,
  iconStyle,
  iconPosition = 'end',
  showIcon = true,
  filled = true,
  color,
  rotateIcon = 0,
  fontSize = 14,
  lineHeight = 18,
  style,
  textStyle,
  testID,
  iconTestId,
}: TagChipProps<Value>) => {
  // On iOS a press dims the part to 0.2; elsewhere 1 leaves it as it is.
  const pressedOpacity = isIos() ? 0.2 : 1;
  const atStart = iconPosition === 'start';
  // With no icon after it, the label needs a right margin of its own, which the icon's padding
  // gives otherwise.
  const endsWithLabel = atStart || !showIcon;

  // Placed before or after the label further down. `??` replaces only null and undefined, so a
  // value of 0 is handed back as 0. Without a handler `onPress` is undefined too.
  const iconPart = showIcon && (
    <MaybePressArea
      accessibilityLabel={iconLabel}
      activeOpacity={pressedOpacity}
      onPress={onIconPress && (() => onIconPress(value ?? ''))}
      style={styles.iconBox}
      testID={iconTestId}
    >
      <KitImage
        source={icon ?? COMMON_ICONS.closeWhite}
        style={[
          styles.icon,
          { transform: [{ rotate: `${rotateIcon}deg` }] },
          atStart && styles.iconAtStart,
          iconStyle,
        ]}
      />
    </MaybePressArea>
  );

  // An unfilled chip is transparent even when `color` is given. The caller's `style` comes last
  // and can override the background.
  return (
    <View
      style={[styles.chip, { backgroundColor: filled ? color || COLORS.purple : 'transparent' }, style]}
      testID={testID}
    >
      <View style={styles.row}>
        {atStart && iconPart}
        <MaybePressArea
          activeOpacity={pressedOpacity}
          hitSlop={{ top: 13, bottom: 13 }}
          onPress={onLabelPress && (() => onLabelPress(value ?? ''))}
          style={styles.label}
        >
          <AppText
            color={filled && !color ? COLORS.white : undefined}
            ellipsizeMode="tail"
            lineHeight={lineHeight}
            numberOfLines={1}
            size={fontSize}
            style={[styles.text, endsWithLabel && styles.lastText, textStyle]}
          >
            {label}
          </AppText>
        </MaybePressArea>
        {!atStart && iconPart}
      </View>
    </View>
  );
};

/**
 * The row can't outgrow the chip, and of its parts only the label may shrink, so a long label is
 * cut with an ellipsis while the icon keeps its size.
 */
const styles = StyleSheet.create({
  chip: { height: 36, margin: 5, alignItems: 'center', justifyContent: 'center' },
  row: {
    height: 34,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { flexShrink: 1 },
  text: { marginLeft: 8, marginTop: 0, marginBottom: 0 },
  lastText: { marginRight: 8 },
  iconBox: { padding: 10 },
  icon: { width: 20, height: 20, margin: 0 },
  iconAtStart: { marginLeft: 10, marginRight: 0 },
});
