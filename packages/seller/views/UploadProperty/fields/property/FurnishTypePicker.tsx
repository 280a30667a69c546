/*
 * Offers the fixed list of furnishing types as chips with icons, and keeps the key of the chosen
 * one in the store.
 */
import type { LucideIcon } from 'lucide-react-native';
import Armchair from 'lucide-react-native/icons/armchair';
import DoorOpen from 'lucide-react-native/icons/door-open';
import Sofa from 'lucide-react-native/icons/sofa';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { FURNISH_TYPES } from '../../state/uploadPropertyOptions';
import { IconChip } from '../tiles/IconChip';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';

/**
 * Indexed by the key of an option in FURNISH_TYPES, so the two must be changed together. A key
 * without an entry gives undefined as its icon, which the Partial type admits.
 */
const ICONS: Partial<Record<number, LucideIcon>> = { 1: Sofa, 2: Armchair, 3: DoorOpen };

export const FurnishTypePicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  // Compared with the key of an option, while the row tells its items apart by label. Labels in
  // the list must therefore be unique, and changing one doesn't affect what is stored.
  const furnishing = useSellerSelector(PropertyDetailsSelectors.getSelectedFeatureTypeIdPD);
  return (
    <OptionRow
      {...props}
      error={useSellerSelector(PropertyDetailsSelectors.getFurnishedTypeErrorPD)}
      isChosen={({ key }) => key === furnishing}
      keyOf={({ label }) => label}
      options={FURNISH_TYPES}
      renderOption={({ key, label }, isChosen) => (
        <IconChip
          focused={isChosen}
          Icon={ICONS[key]}
          onPress={() => dispatch(PropertyDetailsActions.setFurnishedType(key))}
          testID={`uploadFurnishing_${key}`}
          title={label}
        />
      )}
    />
  );
};
