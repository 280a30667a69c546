import { StyleSheet } from 'react-native';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { planPayments } from '../checkout/planPayment';

const KINDS = [planPayments.kind];

/** In each shop: the payments for a plan of which their buyer hasn't seen yet how they went. */
export const PlanPaymentNotices = () => <OpenPaymentNotices kinds={KINDS} style={styles.notices} />;

const styles = StyleSheet.create({ notices: { marginHorizontal: 16, marginVertical: 8 } });
