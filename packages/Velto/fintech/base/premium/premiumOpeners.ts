/*
 * Tells how the premium plan is opened from elsewhere: the order status is reset first, then the
 * page is shown with a note of where the visitor came from.
 */
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import type { ServiceOpeners } from '../shared/ServiceOpeners';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import { updateTMOrderStatus } from './premiumPlanActions';

export const premiumOpeners: ServiceOpeners = [
  [
    veltoHooksConfig.TAVRENO_PREMIUM,
    ({ navigation, dispatch, fromProfile, source }) => {
      // How an earlier purchase ended would show there again.
      dispatch?.(updateTMOrderStatus({ status: TMstatus.INIT }));
      // A visit from the profile overrides any `source` that was passed.
      navigation?.navigate('TAVRENO_PREMIUM', {
        fromPage: fromProfile ? SOURCES.PROFILE_PAGE_TAVRENO_VELTO : source,
      });
    },
  ],
];
