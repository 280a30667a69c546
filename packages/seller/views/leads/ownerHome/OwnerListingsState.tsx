/*
 * Asks for the listings when it mounts and holds their place with a stub, or offers another try
 * after an error. Both the button and the effect dispatch the same action. It doesn't remove
 * itself: the component that shows it does so as soon as the store has a chosen listing.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getOwnerListingsRequest } from '../../shared/ownerListings';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchSelectListingData } from '../leadActions';

/** In place of the listing on show, until there is one, or if none came. */
export const OwnerListingsState = () => {
  const dispatch = useSellerDispatch();
  // Just “error” is told apart. With any other status the stub stays.
  const { status } = useSellerSelector(getOwnerListingsRequest);
  // Whichever comes first.
  useEffect(() => {
    // OwnerListingCard and OwnerListingTabCarousel both fall back on this component, so each of
    // them can set off the request.
    dispatch(fetchSelectListingData());
  }, [dispatch]);
  return status === 'error' ? (
    <TryAgain
      onPress={() => void dispatch(fetchSelectListingData())}
      style={[styles.place, styles.card]}
      text={SELLER_CONSTANTS.OWNER_LISTINGS_MISSING}
    />
  ) : (
    <Stub style={styles.place}>
      <StubBlock height={250} radius={12} width="100%" />
    </Stub>
  );
};

const styles = StyleSheet.create({
  place: { marginHorizontal: 16 },
  card: { backgroundColor: ROLES.light.card },
});
