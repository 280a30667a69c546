import type { StyleProp, ViewStyle } from 'react-native';
import { OpenPaymentNotices } from '@tavreno/common/domain/checkout/openPayments/OpenPaymentNotices';
import { ownerPayments, packageThing } from './ownerPayment';
import type { OrderWish } from './OwnerOrder';

const KINDS = [ownerPayments.kind];

interface OwnerPaymentNoticesProps {
  /** Only those for this listing. */
  item?: OrderWish['item'];
  style?: StyleProp<ViewStyle>;
}

/** The payments for packages of which their owner hasn’t seen yet how they went. */
export const OwnerPaymentNotices = ({ item, style }: OwnerPaymentNoticesProps) => (
  <OpenPaymentNotices kinds={KINDS} style={style} thing={item && packageThing({ item })} />
);
