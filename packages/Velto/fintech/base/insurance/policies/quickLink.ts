import type { Policy } from '../insuranceTypes';
import type { CloseSheet } from './InsuranceModalWrapper';
import type { QuickLinkKey } from './policyStrings';

/** What somebody wants to know, and of which policy. */
export interface QuickLink {
  readonly key: QuickLinkKey;
  readonly selectedItem: Policy;
}

export interface QuickLinkProps {
  data: QuickLink;
  onPressClose: CloseSheet;
}
