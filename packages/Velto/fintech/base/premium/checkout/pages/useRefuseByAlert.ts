import { useRef } from 'react';
import type { FooterBtnHandle } from '@tavreno/common/domain/checkout/pages/FooterBtn';
import type { CheckoutAlertPopupHandle } from './feedback/CheckoutAlertPopup';

const LOOK = { duration: 3000, bottom: 180 };

/** Refuses a pay press: the button shakes, and an alert says what is missing. */
export const useRefuseByAlert = () => {
  const footer = useRef<FooterBtnHandle>(null);
  const alert = useRef<CheckoutAlertPopupHandle>(null);
  const refuse = (error = ''): void => {
    footer.current?.startVibration();
    alert.current?.showError({ ...LOOK, error });
  };
  return { footer, alert, refuse };
};
