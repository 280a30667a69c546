import { useEffect, useSyncExternalStore } from 'react';
import { CheckoutModalPager } from '../../../ui/pager/CheckoutModalPager';
import { CheckoutVariantContext, type PagesVariant } from '../variant/CheckoutVariant';

/** Draws the pages of a checkout while it is open. Until then none of their code runs. */
export const CheckoutStack = ({ variant }: { variant: PagesVariant }) => {
  const { stack, getPages } = variant;
  const isOpen = useSyncExternalStore(stack.subscribe, () => stack.getPages().length > 0);
  // The host can take the whole app away. Opened again, it begins without an old order.
  useEffect(() => stack.drop, [stack]);
  return (
    isOpen && (
      <CheckoutVariantContext value={variant}>
        <CheckoutModalPager pages={getPages().pages} stack={stack} />
      </CheckoutVariantContext>
    )
  );
};
