import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { OwnerOrder } from '../order/OwnerOrder';
import { PriceRows } from '../order/PriceRows';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewCard } from './ReviewCard';

interface PriceBreakupCardProps {
  order: OwnerOrder;
  /** Why the listing can’t have the package. */
  paymentBlockedStr: string;
}

/** What the sum of the order is made of. */
export const PriceBreakupCard = ({ order, paymentBlockedStr }: PriceBreakupCardProps) => (
  <ReviewCard title={REVIEW_TEXTS.PRICE_DETAILS}>
    <PriceRows order={order} />
    {paymentBlockedStr !== '' && (
      <RoleText accessibilityRole="alert" testID="paymentBlocked" tone="danger">
        {paymentBlockedStr}
      </RoleText>
    )}
  </ReviewCard>
);
