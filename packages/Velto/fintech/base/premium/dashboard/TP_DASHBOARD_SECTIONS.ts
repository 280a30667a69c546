/*
 * Sets which sections the dashboard has and in what order they stand. The screen renders the rows
 * from first to last, and when it is asked to scroll to an index, it finds the row with that index
 * and uses its id to look up the measured layout. The place in the array decides only the order on
 * the page; the index comes from the table in dashboardNames.
 */
import type { ComponentType } from 'react';
import { TpSurpriseGiftPostPurchase } from '../gift/TpSurpriseGiftPostPurchase';
import { TPRMDetails } from '../manager/TPRMDetails';
import { TPRateUs } from '../rating/TPRateUs';
import { TPUpgradePlans } from '../upgrades/TPUpgradePlans';
import {
  TP_DASHBOARD_SECTIONS_INDEXES,
  type DashboardSectionId,
  type DashboardSectionProps,
} from './dashboardNames';
import { TpAddonHook } from './sections/TpAddonHook';
import { TPContactedSaved } from './sections/TPContactedSaved';
import { TPDashboardHeader } from './sections/TPDashboardHeader';
import { TPDashboardTitle } from './sections/TPDashboardTitle';
import { TPFaqs } from './sections/TPFaqs';
import { TPPlanDetails } from './sections/TPPlanDetails';
import { TPSmartRecomm } from './sections/TPSmartRecomm';
import { TpSubscribedProperties } from './sections/TpSubscribedProperties';
import { TPViewOwnerProp } from './sections/TPViewOwnerProp';
import { TPYourRequirment } from './sections/TPYourRequirment';

interface DashboardSectionRow {
  readonly Component: ComponentType<DashboardSectionProps>;
  /**
   * Also serves as React key, as name of the error boundary and as key of the stored layout, so no
   * two rows may share one.
   */
  readonly id: DashboardSectionId;
  /** Only what can be scrolled to has one. */
  readonly index?: number;
}

/**
 * Reads the index from the shared table rather than counting rows, so moving a row leaves its
 * scroll index as it was.
 */
const row = (id: DashboardSectionId, Component: DashboardSectionRow['Component']): DashboardSectionRow => ({
  Component,
  id,
  index: id === 'TP_SUBSCRIBED_PROPERTY' ? undefined : TP_DASHBOARD_SECTIONS_INDEXES[id],
});

/** The dashboard, from its top. A section without anything to show takes no room. */
export const TP_DASHBOARD_SECTIONS: readonly DashboardSectionRow[] = [
  row('TPDashboardHeader', TPDashboardHeader),
  row('TPDashboardTitle', TPDashboardTitle),
  row('TPPlanDetails', TPPlanDetails),
  row('TpAddonHook', TpAddonHook),
  row('TpSurpriseGiftPostPurchase', TpSurpriseGiftPostPurchase),
  row('TPRMDetails', TPRMDetails),
  row('TPViewOwnerProp', TPViewOwnerProp),
  row('TP_SUBSCRIBED_PROPERTY', TpSubscribedProperties),
  row('TPSmartRecomm', TPSmartRecomm),
  row('TPContactedSaved', TPContactedSaved),
  row('TPUpgradePlans', TPUpgradePlans),
  row('TPYourRequirment', TPYourRequirment),
  row('TPRateUs', TPRateUs),
  row('TPFaqs', TPFaqs),
];
