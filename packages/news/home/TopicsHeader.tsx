/*
 * Draws the title of the home page and below it a row of chips for the topics. The row depends on
 * the topics in the store and the status of their request: stubs while waiting, a chip to try
 * again after a failure, or the topics themselves. The first chip opens a sheet that lists the
 * same topics. A choice in the row and one in the sheet both end in openTopic, which tracks it and
 * goes to the listing page.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import type { BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { fetchMetaData } from '../content/actions';
import type { Topic } from '../content/newsSite';
import { getNews, getRequest, hasHomeFailed } from '../content/selectors';
import { NEWS_ICONS } from '../NEWS_ICONS';
import { NEWS_SCREENS } from '../NEWS_SCREENS';
import type { NewsNavigation } from '../parts/openArticle';
import { textStyles } from '../parts/textStyles';
import { useNewsSelector } from '../useNewsSelector';
import { TopicsSheet } from './TopicsSheet';

const getTopicsRequest = getRequest('topics');
/**
 * Each width is also the key of its stub, so no two may be equal.
 */
const STUB_WIDTHS = [110, 124, 84, 116];

/** The head of the home page: its name, and the topics of the site. */
export const TopicsHeader = ({ navigation }: { navigation: NewsNavigation }) => {
  const dispatch = useDispatch();
  // Shared by the "All topics" chip, which opens the sheet, and by onChoose, which closes it.
  const sheet = useRef<BottomModalHandle>(null);
  const { topicsList } = useNewsSelector(getNews);
  // In the condition below, the selector hook stands left of the && on purpose: there it runs on
  // each render. Behind the status check it would be skipped at times, which React's hooks don't
  // allow.
  const { status } = useNewsSelector(getTopicsRequest);
  // Without a home page its own button tries everything again.
  const canTryAgain = !useNewsSelector(hasHomeFailed) && status === 'error';

  // The whole topic travels as the route parameter, because the listing page reads its title and
  // children from there and not from the store.
  const openTopic = (topic: Topic): void => {
    trackEvent(EC.NEWS_TOPIC, EA.SELECT, { topic: topic.slug });
    navigation.navigate(NEWS_SCREENS.NEWS_LISTINGS_SCREEN, { topic });
  };

  // Topics that are there stay, whatever the status of a later request. A request that succeeds
  // with no topics leaves the row empty. The sheet hands openTopic to closeModal as a callback, so
  // closing comes first and the sheet decides when the page changes.
  return (
    <View style={styles.head}>
      <View style={styles.name}>
        <BaseText accessibilityRole="header" look={textStyles.headline}>
          Home news
        </BaseText>
        <BaseText look={textStyles.summary}>For everyone buying, renting, selling or moving in</BaseText>
      </View>
      <ChipRow inset={scale(16)}>
        {!topicsList.length &&
          (status === 'init' || status === 'pending') &&
          STUB_WIDTHS.map((width) => <StubBlock key={width} height={36} radius={18} width={width} />)}
        {!topicsList.length && canTryAgain && (
          <Chip label="Load topics again" onPress={() => dispatch(fetchMetaData())} />
        )}
        {topicsList.length > 0 && (
          <Chip
            icon={<KitImage source={NEWS_ICONS.fourSquare} style={styles.icon} />}
            label="All topics"
            onPress={() => sheet.current?.openModal()}
            testID="allTopics"
          />
        )}
        {topicsList.map((topic) => (
          <Chip
            key={topic.slug}
            label={topic.title}
            onPress={() => openTopic(topic)}
            testID={`topic-${topic.slug}`}
          />
        ))}
      </ChipRow>
      <TopicsSheet
        ref={sheet}
        onChoose={(topic) => sheet.current?.closeModal(false, () => openTopic(topic))}
        topics={topicsList}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  head: { gap: scale(14) },
  name: { paddingHorizontal: scale(16) },
  icon: { width: 16, height: 16 },
});
