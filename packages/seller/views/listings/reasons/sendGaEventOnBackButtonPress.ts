/*
 * Reports a change given up before it was made. Titles unknown to `statusWords` send nothing, and
 * fields in the change's label win over the close label's.
 */
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import { wordsOf } from './statusWords';

/** The seller has thought better of it. */
export const sendGaEventOnBackButtonPress = (title: string, { label }: { label?: object }): void => {
  const action = wordsOf(title)?.closed;
  if (action)
    trackEvent(Analytics.EVENT_CATEGORY.LISTINGS, action, { ...Analytics.EVENT_LABEL.close, ...label });
};
