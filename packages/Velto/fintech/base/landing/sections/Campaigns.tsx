import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PocHookSelectors } from '@tavreno/common/domain/campaigns/pocCardHook';
import { PocHookView } from '@tavreno/common/domain/campaigns/PocHookView';
import { getStories } from '@tavreno/common/domain/campaigns/stories/stories';
import { StoriesActions } from '@tavreno/common/domain/campaigns/stories/StoriesActions';
import { StoryCards } from '@tavreno/common/domain/campaigns/stories/StoryCards';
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
import { trackEvent } from '../../shared/analytics';
import { ServiceSelectors } from '../../shared/selectors/ServiceSelectors';
import { SectionTitle } from '../parts/SectionTitle';

const isCampaignService = (name: string): name is CampaignService => Object.hasOwn(SERVICES, name);

/** The campaigns of the service that the user looks for; the suite itself is for tenants. */
const useCampaignService = (): CampaignService => {
  const chosen = useSelector(ServiceSelectors.getServiceName)?.toUpperCase() ?? '';
  return isCampaignService(chosen) ? chosen : SERVICES.RENT;
};

export const CampaignHooks = () => {
  const { componentType, content } = getHookDataBasedOnFilters(
    useSelector(PocHookSelectors.getHooksData),
    HOOKS_PAGES.HOME_PAGE,
    useCampaignService(),
  );
  if (isEmpty(content)) return null;
  return (
    <View style={styles.hooks}>
      <PocHookView
        data={content}
        onPress={(url) => trackEvent(EC.VELTO_LANDING_PAGE, EA.CLICKED, { hook_name: 'campaign', url })}
        openLink={openInBrowser}
        type={componentType}
      />
    </View>
  );
};

const PAGE = 'Home';

export const CampaignStories = () => {
  const dispatch = useDispatch();
  const service = useCampaignService();
  const stories = useSelector(getStories(PAGE, service.toLowerCase()));
  const hasStories = stories.length > 0;

  // Also after a sign-out, which takes them away.
  useEffect(() => {
    if (hasStories) return;
    const request = {
      pageType: PAGE,
      serviceType: service,
      campaignType: CAMPAIGN_TYPES.STORY,
      showForLogoutUser: true,
    };
    dispatch(StoriesActions.fetchStoryDataReq(request));
  }, [dispatch, service, hasStories]);

  if (!hasStories) return null;
  return (
    <View style={styles.stories}>
      <SectionTitle title="Stories worth a minute" />
      <StoryCards
        margin={24}
        onOpen={({ title }) => trackEvent(EC.VELTO_LANDING_PAGE, EA.CLICKED, { hook_name: 'story', title })}
        openLink={openInBrowser}
        stories={stories}
      />
    </View>
  );
};

const styles = StyleSheet.create({ hooks: { paddingBottom: 36 }, stories: { paddingBottom: 36 } });
