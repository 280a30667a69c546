/*
 * Shows a toggle bound to the sharing status in the store. Mounting asks the server for the
 * status; a press sends the opposite of what is shown, and the toggle moves when the store does,
 * not with the press itself.
 */
import { useEffect } from 'react';
import { Toggle } from '@tavreno/common/domain/search/filters/Toggle';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../shared/state/useSellerDispatch';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { fetchOwnerSharingStatus, updateOwnerSharingStatus } from './brokerOwnerActions';
import { getOwnerSharingStatus } from './brokerOwnerSubscription';

const { BENGALURU, STATUS_MESSAGE } = SELLER_CONSTANTS;

/** Lets an owner decide whether brokers see their listings. There is one city in which brokers can. */
export const OwnerSharingCheckbox = () => {
  const dispatch = useSellerDispatch();
  const cities = useSellerSelector(UserSelectors.getOperatingCities) ?? [];
  const isShared = useSellerSelector(getOwnerSharingStatus);
  useEffect(() => {
    dispatch(fetchOwnerSharingStatus());
  }, [dispatch]);
  // Stands after the hooks, which React needs in the same order on each render. So the status is
  // asked for even where nothing is shown.
  if (!cities.some((city) => fieldsOf(city).name === BENGALURU)) return null;
  return (
    <Toggle
      isChosen={isShared}
      label={STATUS_MESSAGE}
      mode="row"
      onPress={() => dispatch(updateOwnerSharingStatus({ status: !isShared }))}
      testID="ownerSharing"
    />
  );
};
