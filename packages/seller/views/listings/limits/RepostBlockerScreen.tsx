import { LimitPage } from './LimitPage';
import type { LimitsRoutes } from './limitsRoutes';

/** Each listing that goes live takes an activation: this seller has none left. */
export const RepostBlockerScreen = ({
  route: { params },
}: {
  route: { params: LimitsRoutes['REPOST_BLOCKER_SCREEN'] };
}) => (
  <LimitPage
    {...params}
    testID="repostBlocker"
    text="Every listing that goes live uses one. A package brings you new ones."
    title="Your activations are used up"
  />
);
