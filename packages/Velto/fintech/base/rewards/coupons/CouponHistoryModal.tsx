import { StyleSheet, View } from 'react-native';
import { ActiveCouponWorthCard } from './ActiveCouponWorthCard';
import { CouponHistoryList } from './CouponHistoryList';

/** What the payer's coupons are worth, and how they came and went. */
export const CouponHistoryModal = ({ closeModal }: { closeModal: () => void }) => (
  <View style={styles.modal}>
    <ActiveCouponWorthCard />
    <CouponHistoryList closeModal={closeModal} />
  </View>
);

const styles = StyleSheet.create({ modal: { height: '100%', gap: 12 } });
