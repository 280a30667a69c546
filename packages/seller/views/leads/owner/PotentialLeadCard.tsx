/*
 * Draws a buyer as a narrow card with their wishes and a button for their number; what a press
 * does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadAvatar } from '../../listings/leadRow/LeadAvatar';
import { getTitle } from '../../shared/leadTexts';
import type { LeadRecord } from '../LeadRecord';
import { LeadRequirementRow } from './LeadRequirementRow';

interface PotentialLeadCardProps {
  item: LeadRecord;
  /**
   * Called with or without credits: isWithoutCredits changes the words, not the press.
   */
  onBuy: () => void;
  /** The owner has none, and needs a package first. */
  isWithoutCredits?: boolean;
}

/** A buyer who hasn’t asked. Their number costs a credit. */
export const PotentialLeadCard = ({ item, onBuy, isWithoutCredits = false }: PotentialLeadCardProps) => {
  // Also part of the button’s label, so that a screen reader tells the buttons of several cards
  // apart. For the title “Buyer 7” it says “See the number of Buyer 7 for 1 credit”, and without
  // credits it ends after the title.
  const name = getTitle(item.name, item.id);
  return (
    <View style={styles.card} testID="potentialLead">
      <View style={styles.profile}>
        <LeadAvatar leadId={item.id} />
        <RoleText accessibilityRole="text" kind="heading" numberOfLines={2} style={styles.name}>
          {name}
        </RoleText>
      </View>
      <View style={styles.wishes}>
        <LeadRequirementRow lead={item} />
      </View>
      <PressArea
        accessibilityLabel={`See the number of ${name}${isWithoutCredits ? '' : ' for 1 credit'}`}
        onPress={onBuy}
        style={styles.button}
        testID="buyContact"
      >
        <RoleText tone="accent">{isWithoutCredits ? 'See number' : 'See number · 1 credit'}</RoleText>
      </PressArea>
    </View>
  );
};

/**
 * A set width, as the cards stand side by side. The wishes grow, which keeps the button at the
 * bottom of a card that is taller than its contents.
 */
const styles = StyleSheet.create({
  card: { width: 232, rowGap: 8, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  profile: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { flex: 1 },
  wishes: { flexGrow: 1 },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
});
