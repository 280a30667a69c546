import { RMRateAndClamModal } from '../manager/RMRateAndClamModal';
import { RateUsModal } from '../rating/RateUsModal';
import type { DashboardModal, DashboardModalId } from './dashboardModals';
import { AddonInfoModal } from './modals/AddonInfoModal';
import { ContentModal } from './modals/ContentModal';
import { InfoIconModal } from './modals/InfoIconModal';
import { PriceGSTModal } from './modals/PriceGSTModal';
import { RMSuccessModal } from './modals/RMSuccessModal';
import { SuccessContentModal } from './modals/SuccessContentModal';

/** What can open over the dashboard. */
export const MODALS: readonly { readonly id: DashboardModalId; readonly component: DashboardModal }[] = [
  { id: 'RMRateAndClamModal', component: RMRateAndClamModal },
  { id: 'RateUsModal', component: RateUsModal },
  { id: 'SuccessContentModal', component: SuccessContentModal },
  { id: 'RMSuccessModal', component: RMSuccessModal },
  { id: 'ContentModal', component: ContentModal },
  { id: 'PriceGSTModal', component: PriceGSTModal },
  { id: 'InfoIconModal', component: InfoIconModal },
  { id: 'AddonInfoModal', component: AddonInfoModal },
];
