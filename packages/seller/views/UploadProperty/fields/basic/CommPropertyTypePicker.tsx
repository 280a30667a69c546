/*
 * Offers the fixed list of commercial property types as a row of tiles, one of which can be
 * marked. A press dispatches the option's id, and the mark moves once the selector returns that
 * id, so the component holds no state of its own.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { BasicDetailsActions } from '../../state/uploadPropertyActions';
import { COMM_PROPERTY_TYPE_OPTIONS } from '../../state/uploadPropertyOptions';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';
import { PropertyTypeTile } from '../tiles/PropertyTypeTile';

/** What kind of commercial property it is. */
export const CommPropertyTypePicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  // Compared with each option's id by strict equality, so the store must keep the id in the same
  // type as the options do. No tile is marked while it matches none of them.
  const type = useSellerSelector(BasicDetailsSelectors.getCommPropertyTypeBD);
  return (
    <OptionRow
      {...props}
      error={useSellerSelector(BasicDetailsSelectors.getCommPropertyTypeErrorBD)}
      isChosen={({ id }) => id === type}
      keyOf={({ id }) => String(id)}
      options={COMM_PROPERTY_TYPE_OPTIONS}
      renderOption={(option, isChosen) => (
        <PropertyTypeTile
          focused={isChosen}
          item={option}
          onPress={() => dispatch(BasicDetailsActions.setCommPropertyCategory(option.id))}
          testID={`uploadCommercialType_${option.id}`}
        />
      )}
    />
  );
};
