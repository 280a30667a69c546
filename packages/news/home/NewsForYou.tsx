/*
 * Shows posts under a row of tabs, with a link to the full listing of the chosen one. The choice
 * is local state, while posts and request reports come from the store under the tab's key, so a
 * tab that was loaded shows at once when it is chosen again. Pressing a tab fetches it only if the
 * store has no list for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchLatestPost, fetchNewsForYouData } from '../content/actions';
import { tabKeyOf } from '../content/newsSite';
import { getNews, getRequest } from '../content/selectors';
import { NEWS_CONSTANTS, type NewsTab } from '../NEWS_CONSTANTS';
import { NEWS_ICONS } from '../NEWS_ICONS';
import { NEWS_SCREENS } from '../NEWS_SCREENS';
import { NewsFailure, NewsNotice } from '../parts/NewsNotice';
import { openArticle, type NewsNavigation } from '../parts/openArticle';
import { PostRow } from '../parts/PostRow';
import { textStyles } from '../parts/textStyles';
import { NewsForYouStub } from '../stubs/NewsForYouStub';
import { useNewsSelector } from '../useNewsSelector';

const TABS: readonly NewsTab[] = NEWS_CONSTANTS.NEWS_FOR_YOU_TABS;

/**
 * A tab without a slug is the one for the latest posts. Both actions end up under the key that
 * tabKeyOf gives, which is where TabContent looks.
 */
const fetchTab = (tab: NewsTab) => (tab.slug ? fetchNewsForYouData(tab) : fetchLatestPost({}));

const TabContent = ({ tab, navigation }: { tab: NewsTab; navigation: NewsNavigation }) => {
  const dispatch = useDispatch();
  const posts = useNewsSelector(getNews).newsForYou[tabKeyOf(tab)];
  const { status } = useNewsSelector(getRequest(`tab ${tabKeyOf(tab)}`));
  // Posts win over the report: if a later request for a loaded tab fails, its posts stay on
  // screen.
  if (!posts && status === 'error') return <NewsFailure onTryAgain={() => dispatch(fetchTab(tab))} />;
  // Covers a tab that wasn't asked for yet as well as one being loaded, so there is no empty
  // moment between choosing and fetching.
  if (!posts) {
    return (
      <View style={styles.stub}>
        <NewsForYouStub />
      </View>
    );
  }
  // An empty array is truthy, so a tab that was loaded without posts gets here and not to the
  // stub.
  if (!posts.length) return <NewsNotice text="New stories come every week." title="Nothing here yet" />;
  return posts.map((post) => (
    <PostRow
      key={post.id}
      onPress={() => openArticle(navigation, post, NEWS_CONSTANTS.NEWS_FOR_YOU)}
      post={post}
    />
  ));
};

/** Articles by tab. Each tab is loaded when it is first looked at. */
export const NewsForYou = ({ navigation }: { navigation: NewsNavigation }) => {
  const dispatch = useDispatch();
  const { newsForYou } = useNewsSelector(getNews);
  // The first tab is chosen without openTab, so this component doesn't ask for its posts; the stub
  // stays until they are stored or their request fails. The selected chip is found by identity, so
  // the choice has to be one of the objects in TABS.
  const [chosen, choose] = useState<NewsTab>(NEWS_CONSTANTS.NEWS_FOR_YOU_TABS[0]);

  const openTab = (tab: NewsTab): void => {
    trackEvent(EC.NEWS_HP, EA.TAB_CHANGE, { tab: tabKeyOf(tab) });
    choose(tab);
    // A loaded tab isn't fetched again, even if its list is empty. One that failed has no list, so
    // pressing it tries again.
    if (!newsForYou[tabKeyOf(tab)]) dispatch(fetchTab(tab));
  };
  // The listing screen takes a topic, so the tab is given the shape of one without children.
  const seeAll = (): void =>
    navigation.navigate(NEWS_SCREENS.NEWS_LISTINGS_SCREEN, {
      topic: { title: chosen.label, type: chosen.type, slug: chosen.slug, children: [] },
    });

  return (
    <View style={styles.section} testID="newsForYou">
      <View style={styles.head}>
        <BaseText accessibilityRole="header" look={textStyles.section}>
          News for you
        </BaseText>
        <PressArea
          accessibilityLabel={`${BUTTONS_TXT.SEE_ALL}: ${chosen.label}`}
          hitSlop={12}
          onPress={seeAll}
          style={styles.all}
          testID="seeAllNews"
        >
          <BaseText look={textStyles.label}>{BUTTONS_TXT.SEE_ALL}</BaseText>
          <KitImage source={NEWS_ICONS.rightArrowIcon} style={styles.arrow} />
        </PressArea>
      </View>
      <ChipRow inset={scale(16)}>
        {TABS.map((tab) => (
          <Chip
            key={tab.index}
            isSelected={tab === chosen}
            label={tab.label}
            onPress={() => openTab(tab)}
            testID={`newsTab-${tabKeyOf(tab)}`}
          />
        ))}
      </ChipRow>
      <TabContent navigation={navigation} tab={chosen} />
    </View>
  );
};

/**
 * The section has no side padding of its own. The head, the stub and the chip row each bring the
 * same 16, and only stay in line if changed together.
 */
const styles = StyleSheet.create({
  section: { gap: scale(16) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(16),
  },
  all: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 16, height: 16 },
  stub: { paddingHorizontal: scale(16) },
});
