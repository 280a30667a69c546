/*
 * Draws the top banks as a grid of cards that behaves like a radio group. Banks, choice and
 * callback come from the net banking context. A press hands the whole bank to `onSelectBank`, and
 * the card is marked once the context brings that bank back as the selected one.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { useNetbankingPaymentContext } from './useNetbankingPaymentContext';

/** The banks that most payers look for. */
export const NetBankingTopBanks = () => {
  const { topBanks, selectedBank, onSelectBank } = useNetbankingPaymentContext();
  return (
    <View style={styles.grid}>
      {topBanks.map((bank) => {
        const { code, name, smallIcon, abbreviation = '' } = bank;
        // Banks are compared by code, not by object, so a choice still matches when the list holds
        // a fresh copy of the same bank.
        const isSelected = code === selectedBank?.code;
        // The card shows only the abbreviation, so the full name goes to the screen reader as its
        // label.
        return (
          <PressArea
            key={code}
            accessibilityLabel={name}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            onPress={() => onSelectBank(bank)}
            style={[styles.card, isSelected && styles.selected]}
          >
            <KitImage resizeMode="contain" source={smallIcon} style={styles.icon} />
            <RoleText kind="note" numberOfLines={1}>
              {abbreviation}
            </RoleText>
          </PressArea>
        );
      })}
    </View>
  );
};

/**
 * Three cards of 33.33% fill the row, so a `gap` would push the third onto the next line. The
 * 4-wide border sets the cards apart instead, and the grid's margin of -4 makes up for it at the
 * outer edges.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  card: {
    width: '33.33%',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 4,
    borderWidth: 4,
    borderRadius: 14,
    borderColor: COLORS.paleGrey,
    backgroundColor: COLORS.white,
  },
  selected: { backgroundColor: COLORS.purple3 },
  icon: { width: 32, height: 32 },
});
