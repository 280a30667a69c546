/*
 * Lists a home's sellers in the order that `sortSellers` gives, one row for each. With none, the
 * card stays and invites the reader to leave a number instead.
 */
import { StyleSheet, View } from 'react-native';
import { sortSellers } from '@tavreno/common/domain/listings/card/sellerLabels';
import { SellerInfoRow } from '@tavreno/common/domain/listings/card/SellerInfoRow';
import { recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

/** Who sells a home. */
export const PropertySellers = ({ home, isLoading }: { home: Listing; isLoading: boolean }) => {
  const sellers = sortSellers(recordsIn(home.sellers_info));
  // While loading, an empty list may just mean that the sellers haven't come yet, so the
  // invitation waits. Sellers that are known already are shown at once.
  if (!sellers.length && isLoading) return null;
  return (
    <Card style={styles.card} testID="propertySellers" title={sellers.length > 1 ? 'Sellers' : 'Seller'}>
      <View style={styles.sellers}>
        {sellers.map((seller, index) => (
          <View key={wordOf(seller.profile_uuid) || index}>
            <SellerInfoRow
              info={[seller]}
              isCommercial={home.isComm === true}
              pgSellerLabel={wordOf(home.property_manager_type_display)}
            />
          </View>
        ))}
      </View>
      {!sellers.length && (
        <RoleText tone="quiet">Leave your number, and whoever offers this home will call you.</RoleText>
      )}
    </Card>
  );
};

/**
 * The gap separates the sellers' rows, so a single one gets no extra space.
 */
const styles = StyleSheet.create({ card: { borderRadius: 0 }, sellers: { gap: 14 } });
