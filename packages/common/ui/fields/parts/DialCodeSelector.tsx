/*
 * Draws the country code as one button, with an arrow behind it when it can be changed and the
 * look's fixed mark when it can't. While hidden it stays mounted at opacity 0 and keeps its room,
 * so showing it moves nothing beside it. In that state it also has to refuse touches, the tab key
 * and screen readers, since opacity alone stops none of them.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { PressArea } from '../../buttons/PressArea';
import { COMMON_ICONS } from '../../images/COMMON_ICONS';
import { KitImage } from '../../images/KitImage';
import type { FieldLook } from './fieldLook';
import { FieldText } from './FieldText';
import { useEase } from './useEase';

interface DialCodeSelectorProps {
  look: FieldLook;
  countryCode: string;
  /** Hidden while the field's name stands in its place. */
  isShown: boolean;
  /** As the number beside it does. */
  allowFontScaling?: boolean;
  disabled?: boolean;
  onPress: () => void;
  inputStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export const DialCodeSelector = ({
  look,
  countryCode,
  isShown,
  allowFontScaling = false,
  disabled = false,
  onPress,
  inputStyle,
  testID,
}: DialCodeSelectorProps) => {
  const ease = useEase();
  // The caller's style comes last, so its colour wins over the look's, for the code and for the
  // arrow.
  const text = [look.styles.dialCode, inputStyle];
  // The arrow has to match the colour that the code ends up with, so the list is flattened first:
  // the dark look's white with an `inputStyle` of { color: 'red' } gives 'red'. A colour that is
  // no string, or a look that isn't dark, leaves the arrow untinted.
  const color = StyleSheet.flatten(text).color;
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={{ opacity: isShown ? 1 : 0, pointerEvents: isShown ? 'auto' : 'none', ...ease('opacity') }}
    >
      <PressArea
        accessibilityLabel={`Country code ${countryCode}`}
        accessibilityState={{ disabled }}
        activeOpacity={1}
        disabled={disabled}
        hitSlop={{ top: 12, bottom: 12, left: 12 }}
        onPress={onPress}
        style={styles.row}
        tabIndex={isShown ? 0 : -1}
      >
        <FieldText allowFontScaling={allowFontScaling} look={text} testID={testID}>
          {countryCode}
        </FieldText>
        {disabled ? (
          <FieldText allowFontScaling={allowFontScaling} look={text}>
            {look.fixedDialCode}
          </FieldText>
        ) : (
          <KitImage
            source={COMMON_ICONS.dropdownFilledDown}
            style={look.styles.dialCodeArrow}
            tintColor={look.isDark && typeof color === 'string' ? color : undefined}
          />
        )}
      </PressArea>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
