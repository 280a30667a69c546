/*
 * Offers the room counts as a row of tiles and keeps the choice in the store. The options, the
 * chosen key and the error come from selectors, so a press only dispatches and the row redraws
 * from the new state.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SelectableTile } from '../../../shared/SelectableTile';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';

/** How many rooms: those that the project has, where one is chosen that tells. */
export const BhkPicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  // This is the key of an option, not its label. A tile is marked when its key strictly equals it,
  // so with 2 stored only the tile with key 2 is focused.
  const bhk = useSellerSelector(PropertyDetailsSelectors.getSelectedBhkPD);
  return (
    <OptionRow
      {...props}
      error={useSellerSelector(PropertyDetailsSelectors.getBhkErrorPD)}
      isChosen={({ key }) => key === bhk}
      keyOf={({ key }) => String(key)}
      options={useSellerSelector(PropertyDetailsSelectors.getBhksPD)}
      renderOption={({ key, label }, isChosen) => (
        <SelectableTile
          focused={isChosen}
          onPress={() => dispatch(PropertyDetailsActions.setBHK({ id: key }))}
          style={{ container: {} }}
          testID={`uploadBhk_${key}`}
          title={label}
          titlesWidth={70}
        />
      )}
    />
  );
};
