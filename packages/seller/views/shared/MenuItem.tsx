/*
 * Draws one pressable row of a menu and closes that menu when the row is chosen. The close
 * function comes from the `CloseMenu` context, which `OverflowMenu` fills, so callers pass just
 * their own action. Whether the row is pressed is kept in the row itself and changes nothing but
 * its background.
 */
import { use, useState, type ReactNode } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { CloseMenu } from './CloseMenu';

interface MenuItemProps {
  children: string;
  onPress?: () => void;
  disabled?: boolean;
  disabledTextColor?: string;
  /** Of the row while it is pressed. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * `image` is drawn only when this is true; an image passed without it doesn't show.
   */
  imagePresent?: boolean;
  image?: KitImageSource;
  imageStyle?: StyleProp<ImageStyle>;
  /** Stands before the label. */
  extraView?: ReactNode;
}

/** A row of an `OverflowMenu`. */
export const MenuItem = ({
  children,
  onPress,
  disabled = false,
  disabledTextColor = 'rgb(189,189,189)',
  underlayColor = 'rgb(224,224,224)',
  style,
  textStyle,
  imagePresent = false,
  image,
  imageStyle,
  extraView,
}: MenuItemProps) => {
  // The tint stands last in the style array, so `underlayColor` beats a `backgroundColor` from
  // `style` during a press.
  const [isPressed, setPressed] = useState(false);
  const closeMenu = use(CloseMenu);
  const choose = (): void => {
    // Comes before the caller's action, so the menu has been told to close even if `onPress`
    // throws. Without an `onPress` the row just closes it.
    closeMenu();
    onPress?.();
  };
  return (
    <PressArea
      accessibilityRole="menuitem"
      activeOpacity={1}
      disabled={disabled}
      onPress={choose}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.row, style, isPressed && { backgroundColor: underlayColor }]}
    >
      {imagePresent && <KitImage source={image} style={imageStyle} />}
      {extraView}
      <BaseText
        look={[styles.label, textStyle]}
        numberOfLines={2}
        style={disabled && { color: disabledTextColor }}
      >
        {children}
      </BaseText>
    </PressArea>
  );
};

/**
 * At the full width of 248, the padding of 20 on both sides leaves 208, and the label's margin
 * leaves 192 for text without an image or extra view.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 48,
    paddingVertical: 4,
    minWidth: 124,
    maxWidth: 248,
    paddingHorizontal: 20,
  },
  label: {
    ...TEXT_STYLES.body,
    flexGrow: 1,
    flexShrink: 1,
    marginLeft: 16,
    textAlign: 'right',
    color: ROLES.light.text,
  },
});
