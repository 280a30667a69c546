/*
 * Shows a given address in SellerWebViewScreen, with useUrl set so that it is loaded without added
 * query parameters, and tells the caller once that the screen has mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { SellerWebViewScreen } from './SellerWebViewScreen';
import type { InsightsWebViewParams } from './webViewRoutes';

/** What homes cost in a locality, and who looks for one there. */
export const InsightsWebViewScreen = ({
  route: { params },
}: {
  route: { params: InsightsWebViewParams };
}) => {
  const { url, source, screenName, formData, onScreenMount } = params;
  // An effect event needn't be listed as a dependency, so a new onScreenMount doesn't run the
  // effect again.
  const tell = useEffectEvent(() => onScreenMount?.());
  useEffect(() => tell(), []);
  // An empty name falls back too, not just a missing one.
  const title = formData?.locality?.name || 'Property insights';
  return <SellerWebViewScreen route={{ params: { url, useUrl: true, source, screenName, title } }} />;
};
