/*
 * Offers the property types of the selected service and stores the pressed one, unless the listing
 * cap is exceeded, in which case the press opens a screen about that instead. Marking a tile takes
 * two numbers, the type id and the mapping id, both read from the selected type's configuration.
 */
import { SCREENS } from '../../../shared/SCREENS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import type { PropertyTypeOption } from '../../state/UploadForm';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { isListingCapExceeded } from '../../state/uploadPropertySelectors';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';
import { PropertyTypeTile } from '../tiles/PropertyTypeTile';

/** Who has as many live homes as they may have is told so. */
export const PropertyTypePicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // A stored mapping decides alone: with mapping 7, the option with mapping 7 is marked and one
  // with the same id but mapping 8 is not. Without a mapping the id decides, and only among
  // options that have none of their own.
  const { property_type_id: type, listing_feature_property_type_mapping_id: mapping } = useSellerSelector(
    PropertyDetailsSelectors.getSelectedPropertyTypeConfigPD,
  );
  // What remains besides the flag goes on to the cap screen as its route parameters.
  const { isCapExceed, ...cap } = useSellerSelector(isListingCapExceeded);

  const choose = ({ id, property_category_type_mapping_id }: PropertyTypeOption): void => {
    // Checked on the press and not on render, so the types stay visible. The return keeps the
    // form's type unchanged.
    if (isCapExceed) {
      navigation.navigate(SCREENS.LISTING_CAP_EXCEED_SCREEN, { ...cap, action: 'listing_limit_exceeded' });
      return;
    }
    // Both ids are sent, since the id alone can't tell apart options that share it.
    dispatch(PropertyDetailsActions.setPropertyTypePD({ id, property_category_type_mapping_id }));
  };

  return (
    <OptionRow
      {...props}
      error={useSellerSelector(PropertyDetailsSelectors.getPropertyTypeErrorPD)}
      // Several kinds can share a number: then their mappings differ.
      isChosen={({ id, property_category_type_mapping_id: own }) =>
        mapping ? own === mapping : own === undefined && id === type
      }
      keyOf={({ pt_name: name }) => name}
      options={useSellerSelector(PropertyDetailsSelectors.getPropertyTypeForSelectedServicePD)}
      renderOption={(option, isChosen) => (
        <PropertyTypeTile
          focused={isChosen}
          item={option}
          onPress={() => choose(option)}
          testID={`uploadType_${option.pt_name}`}
        />
      )}
    />
  );
};
