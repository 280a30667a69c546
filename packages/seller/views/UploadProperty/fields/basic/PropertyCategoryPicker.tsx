/*
 * Offers the property categories held in the store as a grid of tiles. A press dispatches the
 * tile's key and the mark follows the store. The stored category also decides which services
 * LookingToPicker offers.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { BasicDetailsActions } from '../../state/uploadPropertyActions';
import { UploadPropertySelectors } from '../../state/uploadPropertySelectors';
import { StatusTileGrid } from '../tiles/StatusTileGrid';

interface PropertyCategoryPickerProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** Somebody lives there, or works. */
export const PropertyCategoryPicker = (props: PropertyCategoryPickerProps) => {
  const dispatch = useSellerDispatch();
  // Matched against the tile keys by strict equality. The caller's props are spread first in the
  // grid below, so they can't replace the data, the selection or the press handler set after them.
  const category = useSellerSelector(BasicDetailsSelectors.getPropertyCategoryBD);
  return (
    <StatusTileGrid
      {...props}
      checkIsItSelected={({ key }) => key === category}
      customKeyExtractor={({ key }) => key}
      data={useSellerSelector(UploadPropertySelectors.getPropertyCategory)}
      error={useSellerSelector(BasicDetailsSelectors.getPropertyCategoryErrorBD)}
      hidesEmptyError
      onClickStatus={({ key }) => dispatch(BasicDetailsActions.setPropertyCategory(key))}
      testID="uploadCategory"
    />
  );
};
