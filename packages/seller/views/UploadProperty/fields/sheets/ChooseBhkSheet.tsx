/*
 * Asks for the number of rooms in a sheet, from the room counts outside the project's
 * configurations.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { OptionSheet } from './OptionSheet';

/**
 * Dispatches the same action in the same shape as BhkPicker and reads the same selected key, so a
 * choice made in either replaces the other's.
 */
export const ChooseBhkSheet = () => {
  const dispatch = useSellerDispatch();
  return (
    <OptionSheet
      onChoose={(id) => dispatch(PropertyDetailsActions.setBHK({ id }))}
      options={useSellerSelector(PropertyDetailsSelectors.getBhksExcludedProjectConfigPD)}
      testID="chooseBhk"
      title="BHK"
      value={useSellerSelector(PropertyDetailsSelectors.getSelectedBhkPD)}
    />
  );
};
