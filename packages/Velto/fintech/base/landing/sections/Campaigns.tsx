/*
 * Shows two campaign sections of the landing page, the hooks and the stories. Both prefer what is
 * meant for the service that the user looks for and fall back to general campaigns. Both sit in a
 * KeptPlace, which holds their room until it is known whether anything comes. The hooks are only
 * read from the store here, while the stories are also requested here.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { PocHookSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';
import { PocHookView } from '@tavreno/common/domain/campaigns/PocHookView';
import { getStories } from '@tavreno/common/domain/campaigns/stories/stories';
import { StoriesActions } from '@tavreno/common/domain/campaigns/stories/StoriesActions';
import { StoryCards } from '@tavreno/common/domain/campaigns/stories/StoryCards';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import {
  CAMPAIGN_TYPES,
  getHookDataBasedOnFilters,
  HOOKS_PAGES,
  SERVICES,
  type CampaignService,
} from '@tavreno/common/shared/constants/campaigns';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { KeptPlace } from '../parts/KeptPlace';
import { SectionTitle } from '../parts/SectionTitle';

/**
 * Looks at the keys of `SERVICES`, and a name that passes is then used as a service itself.
 */
const isCampaignService = (name: string): name is CampaignService => Object.hasOwn(SERVICES, name);

/** The campaigns of the service that the user looks for; the suite itself is for tenants. */
const useCampaignService = (): CampaignService => {
  // Upper case, to match those keys: `rent` is found as `RENT`. A name that isn't among them, or
  // none, leads to the service for rent.
  const chosen = useSuiteSelector(ServiceSelectors.getServiceName)?.toUpperCase() ?? '';
  return isCampaignService(chosen) ? chosen : SERVICES.RENT;
};

/** Of two posters, the highest form. */
const HOOKS_HEIGHT = scale(223) - 20;

export const CampaignHooks = () => {
  const isPending = useSuiteSelector(PocHookSelectors.getIsPending);
  const hooks = useSuiteSelector(PocHookSelectors.getHooksData);
  const own = getHookDataBasedOnFilters(hooks, HOOKS_PAGES.HOME_PAGE, useCampaignService());
  // Type and content are taken from the same result, so a general poster is never drawn in the
  // form of the service's own.
  const { componentType, content } = isEmpty(own)
    ? getHookDataBasedOnFilters(hooks, HOOKS_PAGES.HOME_PAGE)
    : own;
  // Empty content makes the child `false`, which KeptPlace takes as nothing to show: it keeps the
  // room while pending and closes it after.
  return (
    <KeptPlace height={HOOKS_HEIGHT} isPending={isPending}>
      {!isEmpty(content) && (
        <PocHookView
          data={content}
          onPress={(url) => trackEvent(EC.VELTO_LANDING_PAGE, EA.CLICKED, { hook_name: 'campaign', url })}
          openLink={openInBrowser}
          type={componentType}
        />
      )}
    </KeptPlace>
  );
};

/**
 * Used both to request the stories and to select them, so the two must stay the same.
 */
const PAGE = 'Home';
/** The cards with the section's title. */
const STORIES_HEIGHT = 200;

export const CampaignStories = () => {
  const dispatch = useDispatch();
  const service = useCampaignService();
  const own = useSuiteSelector(getStories(PAGE, service.toLowerCase()));
  const forAll = useSuiteSelector(getStories(PAGE, SERVICES.DEFAULT.toLowerCase()));
  const stories = own.length ? own : forAll;
  const hasStories = stories.length > 0;
  const [hasNone, setHasNone] = useState(false);
  // The service last asked for. A ref, as changing it needs no new render.
  const asked = useRef<CampaignService>(undefined);

  // Also after a sign-out, which takes them away.
  useEffect(() => {
    // When general stories arrive, `forAll.length` goes from 0 to, say, 3 and the effect runs
    // again; the service was already asked for, so it stops here. Another service without stories
    // of its own is asked for even so. When both lists become empty, the same service is asked for
    // again.
    if (own.length || (forAll.length && asked.current === service)) return;
    asked.current = service;
    const ask = (serviceType: CampaignService, cb: (error: unknown) => void): void => {
      const request = { pageType: PAGE, serviceType, campaignType: CAMPAIGN_TYPES.STORY, cb };
      dispatch(StoriesActions.fetchStoryDataReq({ ...request, showForLogoutUser: true }));
    };
    // An error ends the search. Without one the default service is asked too, and its callback
    // ends the search whatever the outcome. `hasNone` counts only while there are no stories, so
    // setting it after some came changes nothing.
    ask(service, (error) => {
      if (error) setHasNone(true);
      else ask(SERVICES.DEFAULT, () => setHasNone(true));
    });
  }, [dispatch, service, own.length, forAll.length]);

  return (
    <KeptPlace height={STORIES_HEIGHT} isPending={!hasStories && !hasNone}>
      {hasStories && (
        <>
          <SectionTitle title="Stories worth a minute" />
          <StoryCards
            margin={24}
            onOpen={({ title }) =>
              trackEvent(EC.VELTO_LANDING_PAGE, EA.CLICKED, { hook_name: 'story', title })
            }
            openLink={openInBrowser}
            stories={stories}
          />
        </>
      )}
    </KeptPlace>
  );
};
