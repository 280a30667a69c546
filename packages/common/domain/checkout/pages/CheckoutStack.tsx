import { useSyncExternalStore } from 'react';
import { CheckoutModalPager } from '../../../ui/pager/CheckoutModalPager';
import { CheckoutVariantContext, type PagesVariant } from '../variant/CheckoutVariant';

/** Draws the pages of a checkout while it is open. Until then none of their code runs. */
export const CheckoutStack = ({ variant }: { variant: PagesVariant }) => {
  const { stack, getPages } = variant;
  const isOpen = useSyncExternalStore(stack.subscribe, () => stack.getPages().length > 0);
  return (
    isOpen && (
      <CheckoutVariantContext value={variant}>
        <CheckoutModalPager pages={getPages().pages} stack={stack} />
      </CheckoutVariantContext>
    )
  );
};
