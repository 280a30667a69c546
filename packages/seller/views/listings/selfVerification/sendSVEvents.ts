/*
 * Reports an analytics event under one fixed category; the payload may be left out and is then
 * empty.
 */
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { trackEvent } from '../../shared/analytics';
import type { SV_ACTIONS } from '../../shared/sellerEvents';

const CATEGORY = 'self_verification';

export const sendSVEvents = (
  event: (typeof SV_ACTIONS)[keyof typeof SV_ACTIONS],
  payload: Label = {},
): void => trackEvent(CATEGORY, event, payload);
