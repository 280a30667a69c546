/*
 * Lays out the top row of a card: a text link to the leads, a bin icon and the overflow menu. All
 * three get their actions from pick, called with the names that each place wants. The target is
 * only passed on to the menu.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { CardIcon } from './CardIcon';
import { ListingCardMenu } from './ListingCardMenu';
import type { PickActions } from './useCardActions';

interface ListingCardTopMenuProps {
  target: ListingTarget;
  /**
   * An action shows up in the menu only if the call below names it. 'enquiries' and 'delete' are
   * not in that call, as they are drawn beside the menu.
   */
  pick: PickActions;
}

/** The leads of the listing, its end, and all else behind three dots. */
export const ListingCardTopMenu = ({ target, pick }: ListingCardTopMenuProps) => {
  // pick answers with a list even for one name. If it is empty, leads is undefined and the link is
  // left out.
  const [leads] = pick('enquiries');
  return (
    <View style={styles.row}>
      {leads && <ViewLeads onPress={leads.run} />}
      <CardIcon Icon={Trash} action={pick('delete')[0]} />
      <ListingCardMenu
        actions={pick(
          'edit',
          'addDetails',
          'copy',
          'highlights',
          'brevilo',
          'viewShorts',
          'createShorts',
          'share',
          'reassign',
        )}
        target={target}
      />
    </View>
  );
};

export const ViewLeads = ({ onPress }: { onPress: () => void }) => (
  <PressArea hitSlop={10} onPress={onPress} testID="card-enquiries">
    <RoleText style={styles.leads} tone="accent">
      {SELLER_CONSTANTS.VIEW_LEADS}
    </RoleText>
  </PressArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 14, minHeight: 24 },
  leads: { fontFamily: FONTS.appFontMedium, fontSize: 13 },
});
