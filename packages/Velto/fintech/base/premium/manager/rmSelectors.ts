import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { TP_ADDONS_ENUM } from '../state/addonVocabulary';
import type { RmDetails } from '../state/buyerTypes';
import type { PremiumState } from '../state/PremiumState';

/** Empty until one is told of. */
export const getRmDataSelector = ({ tenantMonitization }: PremiumState): RmDetails =>
  tenantMonitization.rmDetails;

/** Some plans bring a manager, and to the others one can be added. */
export const checkIsRmEnabledOnCurrentPackageSelector = ({ tenantMonitization }: PremiumState): boolean =>
  boolenChecker(tenantMonitization.premiumUserData.current_plan?.product_detail?.[0]?.is_rm_enabled) ||
  tenantMonitization.multipleAddons.includes(TP_ADDONS_ENUM.DEDICATED_RM);
