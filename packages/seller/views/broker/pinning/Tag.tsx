/*
 * Draws one choice of a group as a rounded button that acts as a radio. It holds no choice itself:
 * the parent passes the chosen value to each tag and gets the pressed one back, so at most one of
 * several distinct values is marked.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface TagProps<Value> {
  text: string;
  /**
   * Also forms the test id: a value of 2 gives `tag_2`.
   */
  pinningValue: Value;
  /** The value that is chosen now. */
  selectDuration: Value | undefined;
  /**
   * Has no effect on a disabled tag: a value that can't be chosen isn't suggested.
   */
  showSuggested?: boolean;
  suggestedText?: string;
  disabled?: boolean;
  onPinningPressed: (value: Value) => void;
}

/** One of a few values, in a row of them. */
export const Tag = <Value extends number | string>({
  text,
  pinningValue,
  selectDuration,
  showSuggested = false,
  suggestedText = '',
  disabled = false,
  onPinningPressed,
}: TagProps<Value>) => {
  // Strict comparison, so the number 2 and the text `2` are different values. With undefined, no
  // tag is chosen.
  const isChosen = pinningValue === selectDuration;
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled }}
      disabled={disabled}
      onPress={() => onPinningPressed(pinningValue)}
      style={[styles.tag, isChosen && styles.chosen, disabled && styles.disabled]}
      testID={`tag_${pinningValue}`}
    >
      <RoleText tone={isChosen ? 'accent' : 'text'}>{text}</RoleText>
      {showSuggested && !disabled && (
        <View style={styles.badgeRow}>
          <RoleText kind="note" maxFontSizeMultiplier={1} style={styles.badge}>
            {suggestedText}
          </RoleText>
        </View>
      )}
    </PressArea>
  );
};

/**
 * The badge hangs 9 below the lower edge and is positioned absolutely, so it adds nothing to the
 * tag's height. Its text doesn't grow with the system's font size, which keeps it within that
 * narrow strip.
 */
const styles = StyleSheet.create({
  tag: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 20,
    backgroundColor: ROLES.light.card,
  },
  chosen: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  disabled: { opacity: 0.5 },
  badgeRow: { position: 'absolute', right: 0, bottom: -9, left: 0, alignItems: 'center' },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 10,
    color: COLORS.white,
    backgroundColor: '#c2255c',
  },
});
