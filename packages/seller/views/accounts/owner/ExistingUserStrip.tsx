/*
 * Draws a one-line strip that is a single press target, words and underlined link together; the
 * press goes to `onPress`, or to the default from `EMPTY_STATE` if none is given.
 */
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { preInfo } from './landingTexts';

/** For who has an account. */
export const ExistingUserStrip = ({ onPress = EMPTY_STATE.METHOD }: { onPress?: () => void }) => (
  <PressArea hitSlop={6} onPress={onPress} style={styles.strip} testID="existingUser">
    <RoleText>{preInfo.extUser}</RoleText>
    <RoleText style={styles.link} tone="accent">
      {preInfo.logHere}
    </RoleText>
  </PressArea>
);

/**
 * The strip is 36 high, and the hit slop of 6 above and below makes 48 to press.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    height: 36,
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
  link: { textDecorationLine: 'underline' },
});
