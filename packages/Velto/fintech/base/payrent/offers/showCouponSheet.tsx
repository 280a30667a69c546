import { showPocModal } from '../modal/showPocModal';
import { CouponSheet, type ToggleCoupon } from './CouponSheet';

/** Shows the coupons for the payment at hand. `toggle` asks for the fee with one of them, or without it. */
export const showCouponSheet = (toggle: ToggleCoupon): void =>
  showPocModal({ renderedComponent: () => <CouponSheet toggle={toggle} />, enableGestureHandler: true });
