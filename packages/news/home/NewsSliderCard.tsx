/*
 * Draws one slide: picture, title, shortened summary and a foot with a label and a note. Pressing
 * anywhere on the card opens its article through openArticle. The summary is cut twice, first by
 * shortened at a number of characters and then by the text itself at three lines.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { Post } from '../content/newsSite';
import { NEWS_CONSTANTS } from '../NEWS_CONSTANTS';
import { openArticle, type NewsNavigation } from '../parts/openArticle';
import { postNote } from '../parts/postNote';
import { PostPicture } from '../parts/PostPicture';
import { textStyles } from '../parts/textStyles';

interface NewsSliderCardProps {
  item: Post;
  navigation: NewsNavigation;
  /**
   * Handed on to openArticle unchanged, to tell from which place the article was opened.
   */
  from: string;
}

/** A summary that is too long ends at a word. */
export const shortened = (text: string): string => {
  const { READ_MORE_CHAR_LIMIT: limit } = NEWS_CONSTANTS;
  // A text of exactly the limit is still shown whole.
  if (text.length <= limit) return text;
  // Takes one character more than the limit, so that a word ending right at the limit is kept.
  // With a limit of 9, "Paint the old" gives "Paint the " and then "Paint the …"; nine characters
  // alone would lose "the".
  const start = text.slice(0, limit + 1);
  // Punctuation before the cut goes too, so no comma stands before the dots. Without a space
  // lastIndexOf gives -1, which drops just the extra character and cuts the word at the limit.
  return `${start.slice(0, start.lastIndexOf(' ')).replace(/[\s,.;:–-]+$/, '')} …`;
};

export const NewsSliderCard = ({ item, navigation, from }: NewsSliderCardProps) => (
  <PressArea
    activeOpacity={0.8}
    onPress={() => openArticle(navigation, item, from)}
    style={styles.card}
    testID={`slide-${item.id}`}
  >
    <PostPicture style={styles.picture} url={item.thumbnail} />
    <View style={styles.texts}>
      <BaseText look={textStyles.cardTitle} numberOfLines={2}>
        {item.title}
      </BaseText>
      <BaseText look={[textStyles.summary, styles.summary]} numberOfLines={3}>
        {shortened(item.excerpt)}
      </BaseText>
      <View style={styles.foot}>
        <BaseText look={textStyles.label}>{NEWS_CONSTANTS.READ_STORY}</BaseText>
        <BaseText look={textStyles.note}>{postNote(item)}</BaseText>
      </View>
    </View>
  </PressArea>
);

/**
 * If a card is taller than its content, texts fills the room under the picture and summary takes
 * what is spare, which keeps the foot at the bottom. The hidden overflow clips the picture to the
 * round corners.
 */
const styles = StyleSheet.create({
  card: {
    width: scale(300),
    minHeight: 289,
    marginRight: scale(8),
    borderRadius: 14,
    borderWidth: 1,
    borderColor: COLORS.grey12,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: 138 },
  texts: { flex: 1, padding: 12, gap: 4 },
  summary: { flexGrow: 1 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
