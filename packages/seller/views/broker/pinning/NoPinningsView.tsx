/*
 * Stands in for an empty list of pinnings, with an icon, a heading and, while the package still
 * runs, a button that leaves the adding to the parent.
 */
import FileX from 'lucide-react-native/icons/file-x';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PINNING_TEXTS } from './PINNING_TEXTS';

interface NoPinningsViewProps {
  onAddNewPinning: () => void;
  /**
   * When true, only the icon and the heading remain, so onAddNewPinning can't be called from here.
   * This matches the screen around it, which drops its footer button for an expired package.
   */
  isPinningExpired: boolean;
}

export const NoPinningsView = ({ onAddNewPinning, isPinningExpired }: NoPinningsViewProps) => (
  <View style={styles.view} testID="noPinnings">
    <FileX color={ROLES.light.quiet} size={56} strokeWidth={1.2} />
    <RoleText kind="heading">{PINNING_TEXTS.NO_PROJECT_PINNINGS}</RoleText>
    {!isPinningExpired && (
      <PrimaryButton
        onPress={onAddNewPinning}
        style={styles.button}
        testID="addPinning"
        title={`+ ${PINNING_TEXTS.ADD_NEW_PROJECT_PINNING}`}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  view: { alignItems: 'center', rowGap: 16, paddingHorizontal: 16, paddingVertical: 32 },
  button: { alignSelf: 'stretch' },
});
