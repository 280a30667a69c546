import type { ReactNode } from 'react';
import { usePageBack } from '../../../ui/pager/PageFocus';

interface CheckoutPageBackHandlerProps {
  onBackButtonClick: () => void;
  children: ReactNode;
}

/** Takes the back button and the swipe back for a page, as long as that lies on top. */
export const CheckoutPageBackHandler = ({ onBackButtonClick, children }: CheckoutPageBackHandlerProps) => {
  usePageBack(onBackButtonClick);
  return children;
};
