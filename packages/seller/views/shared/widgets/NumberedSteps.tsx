/*
 * Lists steps under a heading, with a number in a round badge beside the title and text of each.
 * The numbers come from the order of the array, starting at 1, so the caller sorts the steps.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface NumberedStepsProps {
  title: string;
  /**
   * The title also serves as the key in the list, so no two steps may share one.
   */
  steps: readonly { readonly title: string; readonly text: string }[];
}

/** What comes after what. */
export const NumberedSteps = ({ title: heading, steps }: NumberedStepsProps) => (
  <View style={styles.section}>
    <RoleText kind="heading">{heading}</RoleText>
    {steps.map(({ title, text }, index) => (
      <View key={title} style={styles.step}>
        <View style={styles.number}>
          <RoleText tone="accent">{index + 1}</RoleText>
        </View>
        <View style={styles.words}>
          <RoleText style={styles.strong}>{title}</RoleText>
          <RoleText kind="note" tone="quiet">
            {text}
          </RoleText>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The badge is round because its radius of 16 is half its side of 32.
 */
const styles = StyleSheet.create({
  section: { rowGap: 14 },
  step: { flexDirection: 'row', columnGap: 12 },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ROLES.light.tint,
  },
  words: { flex: 1, rowGap: 2 },
  strong: { ...FONTS.getFontStyle('500') },
});
