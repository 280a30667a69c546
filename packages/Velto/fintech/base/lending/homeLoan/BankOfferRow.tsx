/*
 * Shows one bank's offer as a checkbox row: logo, name, terms and a mark. The row keeps no state
 * of its own; the offer says whether it is chosen, and a press only calls the parent, which has to
 * change the offer for the mark to change.
 */
import Square from 'lucide-react-native/icons/square';
import SquareCheckBig from 'lucide-react-native/icons/square-check-big';
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { homeLoanStrings } from './homeLoanStrings';
import type { BankOffer } from './homeLoanTypes';

interface BankOfferRowProps {
  offer: BankOffer;
  onPress: () => void;
}

const { accent, line, quiet, tint } = ROLES.light;

/** A bank that would lend. Several can be chosen. */
export const BankOfferRow = ({ offer, onPress }: BankOfferRowProps) => {
  // An offer that says nothing about being chosen counts as not chosen.
  const { bank, bank_logo, interest_rate, emi, isSelected = false } = offer;
  // The capital matters: JSX takes a lower-case name for a built-in element, not for a variable.
  const Mark = isSelected ? SquareCheckBig : Square;
  // A term whose number is 0 becomes 0 here and is filtered out before joining, so no separator is
  // left hanging. A rate of 8.5 shows as 8.5%, and an emi of 21345.6 is rounded to 21346 before it
  // is formatted.
  const terms = [
    numberOf(interest_rate) && `${homeLoanStrings.rate} ${numberOf(interest_rate)}%`,
    numberOf(emi) && `${homeLoanStrings.emi} ${getFormattedPrice(Math.round(numberOf(emi)))}`,
  ];
  // The border has its width in both states and changes only in colour, so choosing a bank doesn't
  // shift the layout. Without a logo no gap is kept for one.
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.row, { borderColor: isSelected ? accent : line }, isSelected && styles.chosen]}
      testID="bank_offer"
    >
      {textOf(bank_logo) !== '' && (
        <KitImage resizeMode="contain" source={textOf(bank_logo)} style={styles.logo} />
      )}
      <View style={styles.texts}>
        <RoleText style={styles.bank}>{textOf(bank)}</RoleText>
        <RoleText kind="note" tone="quiet">
          {terms.filter(Boolean).join(' · ')}
        </RoleText>
      </View>
      <Mark color={isSelected ? accent : quiet} size={20} />
    </PressArea>
  );
};

/**
 * The texts take the width left over, which pushes the mark to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
  },
  chosen: { backgroundColor: tint },
  logo: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  bank: FONTS.getFontStyle('500'),
});
