/*
 * Lets the owner choose a service from a grid of tiles whose content depends on the property
 * category in the store. A press dispatches the tile's key, and the tile is marked when the stored
 * service equals that key.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { BasicDetailsSelectors } from '../../state/BasicDetailsSelectors';
import { BasicDetailsActions } from '../../state/uploadPropertyActions';
import { UploadPropertySelectors } from '../../state/uploadPropertySelectors';
import { StatusTileGrid } from '../tiles/StatusTileGrid';

interface LookingToPickerProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** What the owner wants to do with the property. */
export const LookingToPicker = (props: LookingToPickerProps) => {
  const dispatch = useSellerDispatch();
  const service = useSellerSelector(BasicDetailsSelectors.getLookingToBD);
  // Both lists come from one selector, and the category below picks which of them is shown. A
  // stored service that the shown list lacks leaves every tile unmarked.
  const { commercial, residential } = useSellerSelector(UploadPropertySelectors.getServiceMappedList);
  // Any category other than the commercial one, an unset one included, falls to the residential
  // list.
  const isCommercial =
    useSellerSelector(BasicDetailsSelectors.getPropertyCategoryBD) === SELLER_CONSTANTS.COMMERCIAL_LC;
  return (
    <StatusTileGrid
      {...props}
      checkIsItSelected={({ key }) => key === service}
      customKeyExtractor={({ key }) => key}
      data={isCommercial ? commercial : residential}
      error={useSellerSelector(BasicDetailsSelectors.getLookingToErrorBD)}
      hidesEmptyError
      onClickStatus={({ key }) => dispatch(BasicDetailsActions.setLookingTo(key))}
      testID="uploadService"
    />
  );
};
