/*
 * Offers two ways to receive money as a pair of radio buttons, one for a UPI ID and one for a bank
 * account. It keeps no state: the choice is read from the store, and a press only calls the
 * parent's callback, so nothing moves until the parent changes the store. Since both options
 * derive from one boolean, exactly one of them is always selected.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';

interface OptionProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * One half of the toggle. The radio role and the checked state tell a screen reader what sighted
 * users see from the border and the tint. A press on the option that is already selected still
 * calls onPress, so the callbacks must bear being repeated.
 */
const Option = ({ text, isSelected, onPress }: OptionProps) => {
  // The tint comes from the theme at render time, which is why it is added inline and not in the
  // static styles below.
  const { tint } = useRoles();
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.option, isSelected && [styles.selected, { backgroundColor: tint }]]}
    >
      <RoleText
        numberOfLines={1}
        style={isSelected && styles.selectedText}
        tone={isSelected ? 'text' : 'quiet'}
      >
        {text}
      </RoleText>
    </PressArea>
  );
};

interface AccountTypeToggleProps {
  onUpiOptionPress: () => void;
  onBankAccountOptionPress: () => void;
}

/** How the payee gets the money. */
export const AccountTypeToggle = ({ onUpiOptionPress, onBankAccountOptionPress }: AccountTypeToggleProps) => {
  // Anything that is not UPI counts as bank details, so that side is selected whenever the
  // selector is false.
  const isUpi = useSuiteSelector(POCSelectors.getIsSelectedAccountTypeAsUpi);
  return (
    <View accessibilityRole="radiogroup" style={styles.box}>
      <Option
        isSelected={!isUpi}
        onPress={onBankAccountOptionPress}
        text={otherServicesStrings.bankDetails}
      />
      <Option isSelected={isUpi} onPress={onUpiOptionPress} text={otherServicesStrings.upiId} />
    </View>
  );
};

/**
 * The margin of -1 lets an option lie over the 1 wide border of the box, so the border of the
 * selected one covers the grey line instead of doubling it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: scale(40),
    marginBottom: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: VELTO_COLORS.grey4b,
  },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: -1, borderRadius: 8 },
  selected: { borderWidth: 1, borderColor: VELTO_COLORS.veryLightBlue },
  selectedText: FONTS.getFontStyle('500'),
});
