/*
 * Draws one add-on as a checkbox whose state lives in the store, not in the card. The card finds
 * itself in the list of chosen add-ons by its id, and a press dispatches the whole list anew, with
 * or without it. Cards in the same row therefore stay in step through that shared list.
 */
import SquareCheck from 'lucide-react-native/icons/square-check';
import Square from 'lucide-react-native/icons/square';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeSelectors } from '../../shared/home';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { setSelectedAddOn } from '../offers/offerActions';
import type { AddOnCombo, ChosenAddOn } from '../order/addOns';
import { getPackageTitleName } from '../packageTitles';
import { getAddOnBenefits } from './packageBenefit';

interface AddOnCardProps {
  addOn: AddOnCombo;
  /**
   * Names the add-on within the chosen list, so it has to be unique among the cards and the same
   * on each render.
   */
  addOnId: ChosenAddOn['index'];
  /** It has the row for itself. */
  isSingle: boolean;
}

/** Something that can be bought with the package: a press puts it on the order, or takes it off. */
export const AddOnCard = ({ addOn, addOnId, isSingle }: AddOnCardProps) => {
  const dispatch = useSellerDispatch();
  const chosen = useSellerSelector(HomeSelectors.getSelectedAddOn) as readonly ChosenAddOn[];
  // Compared strictly: an id of 7 doesn't match a stored '7'.
  const isChosen = chosen.some(({ index }) => index === addOnId);
  const Mark = isChosen ? SquareCheck : Square;
  const toggle = (): void => {
    // Builds a new array and leaves the stored one alone. With A and B chosen, a press on A
    // dispatches [B], and a press on C dispatches [A, B, C]. The full `addOn` goes along as
    // `data`, so readers of the order needn't look it up again.
    const others = chosen.filter(({ index }) => index !== addOnId);
    dispatch(setSelectedAddOn(isChosen ? others : [...others, { data: addOn, index: addOnId }]));
  };
  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isChosen }}
      onPress={toggle}
      style={[styles.card, isSingle && styles.single, isChosen && styles.chosen]}
      testID={`addOn_${addOnId}`}
    >
      <View style={styles.texts}>
        <RoleText>{addOn.pkg.title || getPackageTitleName(addOn.name)}</RoleText>
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {getAddOnBenefits(addOn)}
        </RoleText>
        <RoleText>{formatPrice(numberOf(addOn.pkg.discountedPrice), { noNotation: true })}</RoleText>
      </View>
      <Mark color={isChosen ? ROLES.light.accent : ROLES.light.quiet} size={20} />
    </PressArea>
  );
};

/**
 * Later entries in the card's style list win, so `single` replaces the fixed width and `chosen`
 * the border colour.
 */
const styles = StyleSheet.create({
  card: {
    width: 240,
    flexDirection: 'row',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  single: { width: '100%' },
  chosen: { borderColor: ROLES.light.accent },
  texts: { flex: 1, rowGap: 4 },
});
