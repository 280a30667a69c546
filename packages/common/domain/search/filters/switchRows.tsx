/*
 * Renders the on/off filters as rows of text with a toggle. The exported functions differ only in
 * wording, spacing, box and extra content, and pass these to one shared SwitchRow. No row keeps
 * its own position: the caller supplies switchOn and learns of a press through onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '../../../ui/choices/ToggleSwitch';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { filterLook } from './filterLook';
import { VerifiedNote } from './VerifiedNote';
import { VERIFIED_FILTER } from './verifiedTexts';

interface SwitchRowProps {
  /** A part with a star before it is the one that counts. */
  words: readonly string[];
  switchOn: boolean;
  onPress: (switchOn: boolean) => void;
  isDark: boolean;
  /**
   * Leaves out the box, but only in the light look.
   */
  isPlain?: boolean;
  marginTop?: number;
  testID: string;
  /**
   * Shown below the row, outside its box.
   */
  children?: ReactNode;
}

const SwitchRow = ({
  words,
  switchOn,
  onPress,
  isDark,
  isPlain = false,
  marginTop = 30,
  testID,
  children,
}: SwitchRowProps) => {
  // The look's switchOn is a colour, renamed because the prop of that name is the position.
  const { row, rowLine, rowText, switchOn: color } = filterLook(isDark);
  // The dark look draws the box even for a plain row.
  const isBoxed = isDark || !isPlain;
  // "*images " becomes the heavy text "images ". Parts are joined without a separator, so the
  // spaces must be in the words themselves, both for the visible line and for the toggle's label.
  const parts = words.map((word) => ({ text: word.replace('*', ''), isHeavy: word.startsWith('*') }));
  return (
    <View style={[styles.margins, { marginTop }]}>
      <View style={[styles.row, isBoxed && [styles.box, { backgroundColor: row, borderColor: rowLine }]]}>
        <BaseText look={[styles.text, { color: rowText }]}>
          {parts.map(({ text, isHeavy }) =>
            isHeavy ? (
              <BaseText key={text} look={styles.heavy}>
                {text}
              </BaseText>
            ) : (
              text
            ),
          )}
        </BaseText>
        <ToggleSwitch
          backgroundColorOn={color}
          label={parts.map(({ text }) => text).join('')}
          onPress={onPress}
          switchOn={switchOn}
          testID={testID}
        />
      </View>
      {children}
    </View>
  );
};

/**
 * Called as functions with positional arguments, not mounted as components, so hooks must not be
 * added to them directly.
 */
type SwitchFilter = (switchOn: boolean, onPress: (switchOn: boolean) => void, isDark?: boolean) => ReactNode;

export const imageFilter: SwitchFilter = (switchOn, onPress, isDark = false) => (
  <SwitchRow
    isDark={isDark}
    isPlain
    onPress={onPress}
    switchOn={switchOn}
    testID="imageFilter"
    words={['View properties with ', '*images ', 'only']}
  />
);

export const reraFilter: SwitchFilter = (switchOn, onPress, isDark = false) => (
  <SwitchRow
    isDark={isDark}
    onPress={onPress}
    switchOn={switchOn}
    testID="reraFilter"
    words={['*RERA ', 'Compliant only']}
  />
);

/**
 * The star is added here because the shared texts hold the bare word. The note is shown whether
 * the switch is on or off.
 */
export const verifiedFilter: SwitchFilter = (switchOn, onPress, isDark = false) => (
  <SwitchRow
    isDark={isDark}
    onPress={onPress}
    switchOn={switchOn}
    testID="verifiedFilter"
    words={[VERIFIED_FILTER.VIEW, `*${VERIFIED_FILTER.VERIFIED}`, VERIFIED_FILTER.PROPERTIES_ONLY]}
  >
    <VerifiedNote isDark={isDark} />
  </SwitchRow>
);

export const whatsAppFilter: SwitchFilter = (switchOn, onPress, isDark = false) => (
  <SwitchRow
    isDark={isDark}
    marginTop={25}
    onPress={onPress}
    switchOn={switchOn}
    testID="whatsAppFilter"
    words={['Connect on Whatsapp']}
  />
);

const styles = StyleSheet.create({
  margins: { marginHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 42 },
  box: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: 4 },
  text: { flex: 1, fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 18, color: COLORS.black },
  heavy: FONTS.getFontStyle('500'),
});
