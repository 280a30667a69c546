/*
 * Lays out one article from its category and headline down to its body. The body's HTML goes
 * through `readArticle`, and `ArticleBlocks` draws the blocks that come out. An article without a
 * category, author or thumbnail just lacks that part, while the headline, the note and the share
 * button don't depend on them.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { Article } from '../content/newsSite';
import { articleNote } from '../parts/postNote';
import { PostPicture } from '../parts/PostPicture';
import { textStyles } from '../parts/textStyles';
import { NewsShareButton } from '../sharing/NewsShareButton';
import { ArticleBlocks } from './ArticleBlocks';
import { readArticle } from './readArticle';

interface ArticleViewProps {
  article: Article;
  /** The list that it was opened from. */
  source: string;
  openLink: (url: string) => void;
}

/**
 * Screen readers skip the box with the author's first letter, as the full name follows it.
 */
export const ArticleView = ({ article, source, openLink }: ArticleViewProps) => {
  // This runs while rendering, so the limits that `readArticle` sets on depth and tables also
  // limit how long a render can take.
  const blocks = readArticle(article.content);
  return (
    <View style={styles.article} testID={`article-${article.id}`}>
      <View>
        {article.category ? <BaseText look={textStyles.label}>{article.category}</BaseText> : null}
        <BaseText accessibilityRole="header" look={textStyles.headline}>
          {article.title}
        </BaseText>
      </View>
      <View style={styles.byline}>
        {article.author ? (
          <View aria-hidden style={styles.initial}>
            <BaseText look={styles.letter}>{article.author.slice(0, 1)}</BaseText>
          </View>
        ) : null}
        <View style={styles.author}>
          {article.author ? <BaseText look={textStyles.rowTitle}>{article.author}</BaseText> : null}
          <BaseText look={textStyles.note}>{articleNote(article)}</BaseText>
        </View>
        <NewsShareButton category={article.category} item={article} source={source} />
      </View>
      {article.thumbnail ? <PostPicture style={styles.picture} url={article.thumbnail} /> : null}
      <ArticleBlocks blocks={blocks} openLink={openLink} />
    </View>
  );
};

/**
 * `author` takes the width left in the byline, which keeps the share button at its end. The
 * thumbnail's height follows from its width: 300 wide makes 180 high.
 */
const styles = StyleSheet.create({
  article: { gap: scale(16), paddingHorizontal: scale(16), paddingTop: scale(20), paddingBottom: scale(28) },
  byline: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  initial: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: COLORS.purple21,
  },
  letter: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 24, color: COLORS.purple },
  author: { flex: 1 },
  // The picture that stands in for a lost one would bring its own height.
  picture: { width: '100%', height: 'auto', aspectRatio: 5 / 3, borderRadius: 12 },
});
