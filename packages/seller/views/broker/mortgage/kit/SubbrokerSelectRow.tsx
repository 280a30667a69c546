/*
 * Renders one team member as a checkbox row with a name, a phone number if there is one, and a
 * mark at the end. The row keeps no selection itself: it shows isSelected and hands the profile's
 * id back on a press, leaving the owner to update the selection. Somebody assigned before is drawn
 * as ticked in muted colours.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

interface SubbrokerSelectRowProps {
  profileUUID: string;
  name: string;
  /**
   * May be an empty string, and then its line is left out.
   */
  phoneNumber: string;
  isSelected: boolean;
  /** They are assigned already, and stay so. */
  isPreAssigned?: boolean;
  /**
   * Receives the row's own profileUUID, so one handler can serve a whole list.
   */
  onPress: (profileUUID: string) => void;
}

/** One of a broker’s team, to be ticked. */
export const SubbrokerSelectRow = ({
  profileUUID,
  name,
  phoneNumber,
  isSelected,
  isPreAssigned = false,
  onPress,
}: SubbrokerSelectRowProps) => {
  // Being assigned before wins: with isPreAssigned true and isSelected false this is still true,
  // so the owner needn't add such people to its selection to have them shown ticked.
  const isChecked = isPreAssigned || isSelected;
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Mark = isChecked ? CircleCheck : Circle;
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChecked, disabled: isPreAssigned }}
      onPress={() => onPress(profileUUID)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <RoleText style={styles.name} tone={isPreAssigned ? 'quiet' : 'text'}>
          {name}
        </RoleText>
        {phoneNumber !== '' && (
          <RoleText kind="note" tone="quiet">
            {phoneNumber}
          </RoleText>
        )}
      </View>
      <Mark
        color={isChecked && !isPreAssigned ? ROLES.light.accent : VELTO_COLORS.greyish}
        fill={isChecked ? (isPreAssigned ? ROLES.light.inset : ROLES.light.tint) : 'none'}
        size={20}
      />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 60,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ROLES.light.line,
  },
  texts: { flex: 1, rowGap: 2 },
  name: { fontFamily: FONTS.appFontMedium },
});
