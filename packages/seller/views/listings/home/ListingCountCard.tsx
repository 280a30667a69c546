/*
 * Draws one card of a row: either a count with its text and an arrow, or an invitation in accented
 * words alone. The card keeps no state and decides nothing but its looks; cardType chooses between
 * the two forms, and a press goes straight to onClick.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

interface ListingCountCardProps {
  /**
   * Shown as 0 if missing. An invitation doesn't show it at all.
   */
  count?: number;
  text: string;
  /** An icon. */
  source?: ReactNode;
  onClick: () => void;
  /** The status that is counted. `LISTINGS_TYPE_ADD_LISTINGS` invites to post one instead. */
  cardType: string;
  /**
   * Gives the card the 16 points at the start of the row that the others, with 8, don't need.
   */
  isFirstCard?: boolean;
  fullWidth?: boolean;
}

/** How many listings have a status, in a row of such. */
export const ListingCountCard = ({
  count = 0,
  text,
  source,
  onClick,
  cardType,
  isFirstCard = false,
  fullWidth = false,
}: ListingCountCardProps) => {
  // cardType also ends up in the testID, so a changed status value changes what tests look for.
  const isInvitation = cardType === SELLER_CONSTANTS.LISTINGS_TYPE_ADD_LISTINGS;
  return (
    <PressArea
      onPress={onClick}
      style={[styles.card, fullWidth && styles.full, isFirstCard && styles.first]}
      testID={`listingCount-${cardType}`}
    >
      {source}
      {isInvitation ? (
        <RoleText kind="button" style={styles.invitation} tone="accent">
          {text}
        </RoleText>
      ) : (
        <>
          <View style={styles.texts}>
            <RoleText kind="title">{count}</RoleText>
            <RoleText tone="quiet">{text}</RoleText>
          </View>
          <ChevronRight color={ROLES.light.quiet} size={18} />
        </>
      )}
    </PressArea>
  );
};

/**
 * The order in the style array counts: first comes after full, so a card with both has a left
 * margin of 16, not 0.
 */
const styles = StyleSheet.create({
  card: {
    width: 232,
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    marginLeft: 8,
    padding: 12,
    paddingLeft: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  full: { width: 320, maxWidth: '100%', marginLeft: 0 },
  first: { marginLeft: 16 },
  texts: { flex: 1 },
  invitation: { flex: 1, textAlign: 'center' },
});
