/*
 * Turns the providers into rows, gives each the same `onPayment`, and leaves out the line beneath
 * the last. Without providers it returns an empty array, which draws nothing.
 */
import type { SubPaymentMode } from '../variant/checkoutState';
import { PayLaterItemView } from './PayLaterItemView';

interface PayLaterItemsProps {
  subPaymentModes?: readonly SubPaymentMode[];
  onPayment?: (item: SubPaymentMode) => void;
}

export const PayLaterItems = ({ subPaymentModes = [], onPayment }: PayLaterItemsProps) =>
  subPaymentModes.map((item, index) => (
    <PayLaterItemView
      key={item.code}
      item={item}
      onPress={onPayment}
      removeBottomLine={index === subPaymentModes.length - 1}
    />
  ));
