import type { ComponentType } from 'react';
import type { SellerState } from '../../shared/state/SellerState';
import type { useSellerNavigation } from '../../shared/useSellerNavigation';

export interface ProfileSectionProps {
  navigation: ReturnType<typeof useSellerNavigation>;
}

/** A part of a seller's profile page. It keeps to the page's margins, and has its own title. */
export interface ProfileSection {
  readonly key: string;
  readonly isShown: (state: SellerState) => boolean;
  /** Called when the section is first drawn. */
  readonly getComponent: () => ComponentType<ProfileSectionProps>;
}
