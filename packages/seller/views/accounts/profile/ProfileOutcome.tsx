/*
 * Shows one of two endings in a sheet: a saved profile, or a number that belongs to somebody else,
 * with a line about support below it. `isNumberTaken` alone picks the icon, the texts, the title
 * of the button and the testID, so these always fit each other. The button does no more than close
 * the sheet, with the reason 'button'; what follows is up to the owner of the sheet's state.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import type { SheetState } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';

interface ProfileOutcomeProps {
  /**
   * Comes from the caller, because this component only closes the sheet and has no code to open
   * it.
   */
  sheet: SheetState;
  /** The new number is somebody else’s: nothing was saved. */
  isNumberTaken?: boolean;
}

const { CONTACT_SUPPORT, PROFILE_ALREADY_REGISTERED, PROFILE_UPDATED } = PROFILE_EDIT_TEXTS;

/** Says how saving a profile has ended. */
export const ProfileOutcome = ({ sheet, isNumberTaken = false }: ProfileOutcomeProps) => {
  // The card's colour draws the lines of the icon and the other one fills it, so the sign looks
  // cut out of a coloured disc.
  const { card, danger, success } = ROLES.light;
  return (
    <Sheet sheet={sheet}>
      <View style={styles.outcome} testID={isNumberTaken ? 'numberTaken' : 'profileUpdated'}>
        {isNumberTaken ? (
          <CircleX color={card} fill={danger} size={50} />
        ) : (
          <CircleCheck color={card} fill={success} size={50} />
        )}
        <RoleText kind="heading" style={styles.text}>
          {isNumberTaken ? PROFILE_ALREADY_REGISTERED : PROFILE_UPDATED}
        </RoleText>
        {isNumberTaken && (
          <RoleText style={styles.text} tone="quiet">
            {CONTACT_SUPPORT}
          </RoleText>
        )}
        <View style={styles.button}>
          <PrimaryButton
            onPress={() => sheet.close('button')}
            testID="outcomeButton"
            title={isNumberTaken ? BUTTONS_TXT.GOT_IT : BUTTONS_TXT.DONE}
          />
        </View>
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', rowGap: 14, padding: 16 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
