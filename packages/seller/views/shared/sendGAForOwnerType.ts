/*
 * Sends an owner's event to analytics, reading from the store at the moment of the call whether
 * their profile is paid.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEvent } from './analytics';
import { Analytics } from './sellerEvents';
import { storeGetState } from './storeHolder';
import { UserSelectors } from './UserSelectors';

interface OwnerEvent extends Label {
  category?: string;
  action?: string;
}

/** What an owner does, with whether they have paid. */
export const sendGAForOwnerType = ({
  category = Analytics.EVENT_CATEGORY.OWNER,
  action = Analytics.EVENT_ACTION.CLICKED,
  ...label
}: OwnerEvent): void => {
  const owner_type = UserSelectors.getIsPaidProfile(storeGetState()) ? 'paid' : 'free';
  // `owner_type` comes after the spread, so a caller's label can't replace it.
  trackEvent(category, action, { ...label, owner_type });
};
