import { EA } from '@tavreno/common/frame/analytics/events';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { leadingDebounce } from '@tavreno/common/shared/utilities/debounce';
import { trackEvent } from '../analytics';

/** Home loans are a service of the suite, which the host opens there. One that can't opens the suite's front page. */
export const openHomeLoans = leadingDebounce(500, (): void => {
  trackEvent('calculator', EA.CLICKED, { element: 'home_loans' });
  NewBridgeModule.sendNavigationEvent({
    action: 'navigateToPOC',
    params: { initialRouteName: 'HOME_LOANS' },
  });
});
