import type { ComponentType } from 'react';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { ContactNudge } from '../../premium/manager/callback/ContactNudge';

export interface AfterContactProps {
  home: Listing;
  /** Closes the form; what follows it, such as a route, begins in `whenGone`. */
  close: (whenGone?: () => void) => void;
}

/** What somebody is offered who has just contacted a seller, in its order. It stands above the warning against fraud. */
export const AFTER_CONTACT: readonly { name: string; Offer: ComponentType<AfterContactProps> }[] = [
  { name: 'premium plan after a contact', Offer: ContactNudge },
];
