/*
 * Puts a short text beside a toggle and holds no state: the position comes in as switchOn, and the
 * new one goes out through onChange for the parent to store.
 */
import { VERIFIED_FILTER } from '@tavreno/common/domain/search/filters/verifiedTexts';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { StyleSheet, View } from 'react-native';

/**
 * The three parts are joined without anything between them, on screen and in the toggle's label,
 * so spaces have to be in the texts themselves.
 */
const { VIEW, VERIFIED, PROPERTIES_ONLY } = VERIFIED_FILTER;

interface VerifiedSwitchProps {
  switchOn: boolean;
  onChange: (switchOn: boolean) => void;
}

/** Over the homes: leaves out those that nobody has verified. */
export const VerifiedSwitch = ({ switchOn, onChange }: VerifiedSwitchProps) => (
  <View style={styles.row}>
    <RoleText kind="note" style={styles.text}>
      {VIEW}
      <BaseText look={styles.heavy}>{VERIFIED}</BaseText>
      {PROPERTIES_ONLY}
    </RoleText>
    <ToggleSwitch
      label={VIEW + VERIFIED + PROPERTIES_ONLY}
      onPress={onChange}
      switchOn={switchOn}
      testID="resultsVerified"
    />
  </View>
);

/**
 * Row and text may shrink, so a long text gives way to the toggle.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, textAlign: 'right' },
  heavy: { fontFamily: FONTS.appFontMedium },
});
