/*
 * Lays out one article as a pressable row, with the picture on the left and the category, title
 * and note beside it. An article without a category simply has one line less.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { Post } from '../content/newsSite';
import { postNote } from './postNote';
import { PostPicture } from './PostPicture';
import { textStyles } from './textStyles';

interface PostRowProps {
  post: Post;
  /**
   * Gets the whole post back, so a list can give the same handler to all its rows.
   */
  onPress: (post: Post) => void;
}

/** An article in a list. */
export const PostRow = ({ post, onPress }: PostRowProps) => (
  <PressArea activeOpacity={0.6} onPress={() => onPress(post)} style={styles.row} testID={`post-${post.id}`}>
    <PostPicture style={styles.picture} url={post.thumbnail} />
    <View style={styles.texts}>
      {post.category ? <BaseText look={textStyles.label}>{post.category}</BaseText> : null}
      <BaseText look={textStyles.rowTitle} numberOfLines={2}>
        {post.title}
      </BaseText>
      <BaseText look={textStyles.note}>{postNote(post)}</BaseText>
    </View>
  </PressArea>
);

/**
 * flex 1 holds the texts to the width that the picture leaves, so a long title wraps and is cut
 * after two lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), paddingHorizontal: scale(16) },
  picture: { width: 76, height: 80, borderRadius: 10 },
  texts: { flex: 1, gap: 2 },
});
