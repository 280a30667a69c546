/*
 * Feeds the shared support card from the seller store. The three selector hooks are called right
 * inside the props, which works because the component has no early return; putting a condition
 * around one of them would change the hook order. A null or undefined user name becomes an empty
 * string.
 */
import { StyleSheet, View } from 'react-native';
import { CustomerSupportCard } from '../CustomerSupportCard';
import { AbTestingSelectors } from '../remoteSwitches';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';

/** The way to our support, at the end of an owner’s home. */
export const HomeSupportCard = () => (
  <View style={styles.card}>
    <CustomerSupportCard
      contactCustomerSupportNumber={useSellerSelector(AbTestingSelectors.getContactCustomerSupportNumber)}
      name={useSellerSelector(UserSelectors.getUserName) ?? ''}
      phoneNumber={useSellerSelector(UserSelectors.getUserPhoneNos)}
      showMlBot
      source={SELLER_CONSTANTS.OWNER_DASHBOARD}
      title={SELLER_CONSTANTS.CONTACT_CUSTOMER_SUPPORT}
    />
  </View>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
