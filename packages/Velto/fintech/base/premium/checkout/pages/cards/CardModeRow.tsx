/*
 * Two rows that switch the cards page between its saved cards and its new card form. Both wrap one
 * private row, which fixes the layout and colours, so each wrapper supplies just an icon and a
 * title and passes the press on. The rows hold no state: the caller's handler changes the mode.
 */
import { StyleSheet } from 'react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Plus from 'lucide-react-native/icons/plus';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface CardModeRowProps {
  title: string;
  /**
   * A component, not an element, so that the row sets its size and colour itself. The capital
   * letter matters: JSX would take a lower-case name for a native tag.
   */
  Icon: typeof Plus;
  onPress: () => void;
}

const CardModeRow = ({ title, Icon, onPress }: CardModeRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <Icon color={COLORS.purple} size={20} />
    <RoleText style={styles.title} tone="accent">
      {title}
    </RoleText>
    <ChevronRight color={COLORS.grey10} size={18} />
  </PressArea>
);

/** From the form back to the saved cards. */
export const UseSavedCardsOption = ({ onPress }: Pick<CardModeRowProps, 'onPress'>) => (
  <CardModeRow Icon={CreditCard} onPress={onPress} title={checkoutStrings.use_saved_cards} />
);

/** From the saved cards to the form. */
export const AddNewCardRow = ({ onPress }: Pick<CardModeRowProps, 'onPress'>) => (
  <CardModeRow Icon={Plus} onPress={onPress} title={checkoutStrings.add_new_card} />
);

/**
 * The title's flex fills the free width and so keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.paleGrey14,
  },
  title: { flex: 1 },
});
