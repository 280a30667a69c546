/*
 * Picks the campaign meant for the news page out of the stored ones and shows it, or nothing when
 * its content is empty. Views and presses are tracked, and links are opened by the function passed
 * in.
 */
import { useEffect } from 'react';
import { PocHookView } from '@tavreno/common/domain/campaigns/PocHookView';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { getHookDataBasedOnFilters, HOOKS_PAGES } from '@tavreno/common/shared/constants/campaigns';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { PocHookSelectors } from '../content/PocHookSelectors';
import { useNewsSelector } from '../useNewsSelector';

/** What the campaigns of the news page show, when there is one. */
export const CampaignHook = ({ openLink }: { openLink: (url: string) => void }) => {
  const { componentType, content } = getHookDataBasedOnFilters(
    useNewsSelector(PocHookSelectors.getHooksData),
    HOOKS_PAGES.NEWS,
  );
  const isShown = !isEmpty(content);
  // Depends on the boolean, not the content: new content in a banner already shown isn't counted
  // as seen again. The hook has to stay above the early return, because hooks must run on every
  // render.
  useEffect(() => {
    if (isShown) trackEvent(EC.NEWS_HOME_PAGE, EA.POC_BANNER_SEEN);
  }, [isShown]);
  if (!isShown) return null;
  return (
    <PocHookView
      // The pictures have clear edges, so that two of them never touch.
      containerStyle={{ marginHorizontal: scale(12) }}
      data={content}
      imgStyle={{ borderRadius: 14 }}
      onPress={(url) => trackEvent(EC.NEWS_HOME_PAGE, EA.POC_BANNER_CLICK, url ? { url } : {})}
      openLink={openLink}
      type={componentType}
    />
  );
};
