/*
 * Maps an add-on record to the props of TpProductTile, turning loosely typed fields into strings
 * and formatting the price; selection and presses stay with the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { TpProductTile } from '../kit/TpProductTile';
import type { TpAddOn } from '../state/planTypes';

interface TpAddonChoiceCardProps {
  /**
   * Any field may be missing, hence textOf around the texts. The title falls back from
   * addOnListLabel to label when the first is empty.
   */
  item: Partial<TpAddOn> & AnswerFields;
  isActive?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Something that can be had with the plan. */
export const TpAddonChoiceCard = ({ item, isActive, onPress, style }: TpAddonChoiceCardProps) => {
  // An empty price is passed on as it is, so no bare "/-" appears; a formatted 499 becomes
  // "499/-".
  const price = numberWithCommas(item.displayAmount);
  return (
    <TpProductTile
      description={textOf(item.addOnListHeader)}
      image={textOf(item.icon)}
      isActive={isActive}
      isAddOn
      onPress={onPress}
      price={price && `${price}/-`}
      style={style}
      testID={`tpAddon_${item.type}`}
      title={textOf(item.addOnListLabel) || textOf(item.label)}
    />
  );
};
