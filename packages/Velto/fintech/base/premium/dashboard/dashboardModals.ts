import type { ComponentType, Ref } from 'react';
import { setUpgradeModalType } from '../premiumPlanActions';
import type { RmDetails } from '../state/buyerTypes';
import type { TpProduct } from '../state/planTypes';

/** What each of the dashboard's modals is opened with. */
export interface DashboardModalArgs {
  /** Rates the manager or, with `isClaim`, asks for another one. */
  RMRateAndClamModal: RmDetails & { readonly isClaim?: boolean };
  RateUsModal: { readonly feedbackOptions?: unknown };
  SuccessContentModal: { readonly title?: string; readonly text?: string };
  RMSuccessModal: object;
  /** All that a plan brings. With `isOffer` it came by itself, as a better plan is due. */
  ContentModal: { readonly item?: TpProduct; readonly isOffer?: boolean };
  /** What a plan costs, with its tax. */
  PriceGSTModal: { readonly item?: TpProduct };
  /** What a benefit of a plan is. `icon` is an address. */
  InfoIconModal: { readonly title?: string; readonly text?: string; readonly icon?: string };
  /** An add-on that the buyer could still have. */
  AddonInfoModal: { readonly item?: TpProduct };
}

export type DashboardModalId = keyof DashboardModalArgs;

export interface DashboardModalHandle {
  show: (args: object) => void;
  /** Without `onClose`. What follows it begins in `whenGone`. */
  close: (whenGone?: () => void) => void;
}

export interface DashboardModalProps {
  ref?: Ref<DashboardModalHandle>;
  /** Once it has closed by itself. */
  onClose?: () => void;
}

export type DashboardModal = ComponentType<DashboardModalProps>;

/** Opens a modal over the dashboard, from anywhere on it. From within another modal: once that is gone. */
export const openDashboardModal = <Id extends DashboardModalId>(
  commonModalType: Id,
  args: DashboardModalArgs[Id],
): ReturnType<typeof setUpgradeModalType> => setUpgradeModalType({ commonModalType, args });
