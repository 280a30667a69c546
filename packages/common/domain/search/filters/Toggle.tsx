/*
 * Draws one option that can be pressed, as a chip or as a line of a list. A line carries a mark
 * that fits its `type`; a chip has no mark and shows the choice by its fill, border and text. The
 * colours come from `filterLook`, and the state comes from the caller through `isChosen`, so a
 * press only calls `onPress`.
 */
import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { filterLook } from './filterLook';

export interface ToggleProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  /** One of several, one by itself, or something that is on or off. */
  type?: 'checkbox' | 'radio' | 'switch';
  /** A chip, or a line of a list with its mark in front. */
  mode?: 'tag' | 'row';
  /** Before the text, or over it in a chip that is a column. */
  icon?: ReactNode;
  /** Where icon and mark stand: before the text, or at its end. */
  iconPosition?: 'before' | 'after';
  disabled?: boolean;
  isDark?: boolean;
  /**
   * Applied last, so it wins over the toggle's own styles, including the colours of a chosen chip.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** One option of a `Group`. */
export const Toggle = ({
  label,
  isChosen,
  onPress,
  type = 'checkbox',
  mode = 'tag',
  icon,
  iconPosition = 'before',
  disabled = false,
  isDark,
  style,
  textStyle,
  testID,
}: ToggleProps) => {
  const look = filterLook(isDark);
  const isTag = mode === 'tag';
  // False for a line, which a React Native style array ignores.
  const tag = isTag && {
    backgroundColor: isChosen ? look.chosen : look.chip,
    borderColor: isChosen ? look.chosenLine : look.chipLine,
  };
  // The row is reversed rather than its children reordered: mark, icon and text keep their order
  // in the tree, and the text moves to the left edge.
  const isAfter = iconPosition === 'after';
  // The knob moves by alignment alone. The track is 34 wide with 2 of padding on both sides, so
  // the knob of 16 shifts by 34 - 4 - 16 = 14 when it is on.
  const renderSwitch = () => (
    <View
      style={[
        styles.track,
        isChosen && styles.on,
        { backgroundColor: isChosen ? look.switchOn : look.chipText },
      ]}
    >
      <View style={styles.knob} />
    </View>
  );
  // Builds on `ring` for size and border; `box` comes after it to replace the round corners with
  // small ones.
  const renderBox = () => (
    <View
      style={[
        styles.ring,
        styles.box,
        { borderColor: isChosen ? look.accent : look.chipText },
        isChosen && { backgroundColor: look.accent },
      ]}
    >
      {isChosen && <Check color={COLORS.white} size={13} strokeWidth={3} />}
    </View>
  );
  const renderRing = () => (
    <View style={[styles.ring, { borderColor: isChosen ? look.accent : look.chipText }]}>
      {isChosen && <View style={[styles.dot, { backgroundColor: look.accent }]} />}
    </View>
  );
  // Picks the function but doesn't call it yet, since only a line draws a mark. A new `type` needs
  // an entry here.
  const renderMark = { switch: renderSwitch, radio: renderRing, checkbox: renderBox }[type];
  // A chosen chip takes `chosenText`, which has to be readable on its fill, and a chosen line
  // takes `accent`. What isn't chosen takes `chipText` in both modes.
  const color = isTag && isChosen ? look.chosenText : isChosen ? look.accent : look.chipText;
  return (
    <PressArea
      accessibilityRole={type}
      accessibilityState={{ checked: isChosen, disabled }}
      activeOpacity={0.6}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.toggle,
        isAfter && styles.reversed,
        isTag && styles.tag,
        tag,
        disabled && styles.disabled,
        style,
      ]}
      testID={testID}
    >
      {!isTag && renderMark()}
      {icon}
      <BaseText
        look={[styles.text, { color }, isChosen && styles.chosen, textStyle]}
        numberOfLines={isTag ? 2 : undefined}
      >
        {label}
      </BaseText>
    </PressArea>
  );
};

/**
 * 42 is a minimum, so a label that wraps makes the toggle taller. `flexShrink` lets the text give
 * way to the icon and the mark instead of pushing them out.
 */
const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 42 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  disabled: { opacity: 0.5 },
  tag: { justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 4 },
  text: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 18 },
  chosen: FONTS.getFontStyle('500'),
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 9,
  },
  box: { borderRadius: 4 },
  track: { width: 34, padding: 2, borderRadius: 10 },
  on: { alignItems: 'flex-end' },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: COLORS.white },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
});
