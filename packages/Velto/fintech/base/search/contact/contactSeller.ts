import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { openCrfModal } from '@tavreno/common/frame/navigation/contactFormModals';

export interface ContactQuestion {
  /** The home, as a list or its own page knows it. */
  home: Listing;
  /** Where it was pressed: "serp", "details_page", "shortlist" … */
  source: string;
}

/** Lets a person contact the seller of a home, from wherever it is shown. Whoever did so before sees the number. */
export const contactSeller = ({ home, source }: ContactQuestion): void => openCrfModal({ home, source });
