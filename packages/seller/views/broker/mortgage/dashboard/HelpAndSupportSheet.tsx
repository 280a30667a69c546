/*
 * Shows a bottom sheet with the numbers a partner can call, one row for each contact read from the
 * store. The sheet keeps no open state of its own: its owner passes isVisible and hears of closing
 * through toggleBottomSheet, and both go unchanged to MortgageBottomSheet. A press on a row copies
 * that row's number and then dispatches a toast.
 */
import Headset from 'lucide-react-native/icons/headset';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@tavreno/common/platform/clipboard';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { MortgageBottomSheet } from '../kit/MortgageBottomSheet';
import { SheetSign } from '../kit/SheetSign';
import { MortgageCoreSelector } from '../mortgageCore';
import { mortgageStrings } from '../mortgageStrings';

interface HelpAndSupportSheetProps {
  isVisible: boolean;
  /**
   * Typed to take false alone, so the sheet can ask to be closed but not to be opened. A boolean
   * state setter fits here as it stands.
   */
  toggleBottomSheet: (isVisible: false) => void;
}

/** A press copies the number. */
const SupportContactRow = ({ category, contact }: { category: string; contact: string }) => {
  const dispatch = useSellerDispatch();
  const copy = (): void => {
    // The toast hangs on what copyText returns, so a copy that reports failure does not claim
    // success.
    if (copyText(contact)) dispatch(showNewToast(mortgageStrings.PHRASES.NUMBER_COPIED));
  };
  return (
    <PressArea onPress={copy} style={styles.row} testID="supportContact">
      <Phone color={ROLES.light.accent} size={20} />
      <View style={styles.texts}>
        <RoleText style={FONTS.getFontStyle('500')}>{category}</RoleText>
        <RoleText tone="quiet">{contact}</RoleText>
      </View>
    </PressArea>
  );
};

/** Whom a partner can call. */
export const HelpAndSupportSheet = (sheet: HelpAndSupportSheetProps) => {
  // Rows are keyed by supportCategory, so each category has to occur once in this list. With an
  // empty list the sheet still shows its sign and heading.
  const contacts = useSellerSelector(MortgageCoreSelector.getHelpAndSupportContacts);
  return (
    <MortgageBottomSheet {...sheet}>
      <View style={styles.content} testID="helpAndSupport">
        <SheetSign Icon={Headset} size={64} />
        <RoleText kind="heading" style={styles.title}>
          {mortgageStrings.PHRASES.HELP_AND_SUPPORT}
        </RoleText>
        {contacts.map(({ supportCategory, contactNumber }) => (
          <SupportContactRow key={supportCategory} category={supportCategory} contact={contactNumber} />
        ))}
      </View>
    </MortgageBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 8, paddingVertical: 16 },
  title: { marginBottom: 8, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ROLES.light.line,
  },
  texts: { flex: 1 },
});
