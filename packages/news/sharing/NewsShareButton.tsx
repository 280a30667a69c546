/*
 * Offers a share icon for an article and gives ShareLauncher the link, the title and the event to
 * send. The link is made from the item and the base address in the abTesting state, so the button
 * can come and go as the configuration changes.
 */
import { StyleSheet } from 'react-native';
import { EA, EC } from '@tavreno/common/frame/analytics/events';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { trackEvent } from '../analytics';
import { getShareUrlForNews } from '../content/articleLinks';
import { NEWS_ICONS } from '../NEWS_ICONS';
import type { NewsRootState } from '../newsSlices';
import { useNewsSelector } from '../useNewsSelector';
import { ShareLauncher, type ShareTriggerProps } from './ShareLauncher';

interface NewsShareButtonProps {
  item: { id?: number; slug?: string; title?: string };
  source?: string;
  category?: string;
  subCategory?: string;
}

const getNewsBaseUrl = ({ abTesting }: NewsRootState): string => abTesting.newsBaseUrl;

/**
 * ShareLauncher renders this as a component type, so it stays at module level: made inside the
 * button, it would be a new type on each render and be mounted afresh.
 */
const ShareIcon = ({ onPress }: ShareTriggerProps) => (
  <PressArea
    accessibilityLabel="Share this story"
    debounceTime={500}
    hitSlop={12}
    onPress={onPress}
    style={styles.trigger}
    testID="shareArticle"
  >
    <KitImage source={NEWS_ICONS.newsShare} style={styles.icon} />
  </PressArea>
);

/** Absent when the article has no public address. */
export const NewsShareButton = ({
  item,
  source = '',
  category = '',
  subCategory = '',
}: NewsShareButtonProps) => {
  // The selector hook has to run before the early return, as hooks must be called in the same
  // order on each render.
  const shareURL = getShareUrlForNews(item, useNewsSelector(getNewsBaseUrl));
  if (isEmpty(item) || !shareURL) return null;
  // Spreading an empty string adds no keys, so an empty category or subCategory is left out of the
  // event, while from is sent even when empty.
  const label = {
    article_id: item.id,
    from: source,
    ...(category && { category }),
    ...(subCategory && { sub_category: subCategory }),
  };
  return (
    <ShareLauncher
      ChildComponent={ShareIcon}
      message=""
      sendGAEvent={() => trackEvent(EC.SHARE, EA.NEWS_ARTICLE, label)}
      shareTitle={item.title ?? ''}
      shareURL={shareURL}
    />
  );
};

const styles = StyleSheet.create({
  trigger: { marginLeft: scale(16) },
  icon: { width: scale(24), height: scale(24) },
});
