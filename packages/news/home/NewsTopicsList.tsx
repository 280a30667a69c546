/*
 * Draws topics as a plain column of rows, in the order in which they are given. It holds no state
 * and does nothing with a choice itself: the pressed topic goes back whole to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { moderateScale, scale } from '@tavreno/common/ui/theme/scaling';
import type { Topic } from '../content/newsSite';

interface NewsTopicsListProps {
  /**
   * Left out, it counts as an empty list and no rows are drawn.
   */
  subCategoriesList?: readonly Topic[];
  updateSelectedCategory: (topic: Topic) => void;
}

/**
 * Rows are keyed by menu_order, so the numbers have to differ within one list for React to tell
 * the rows apart.
 */
export const NewsTopicsList = ({ subCategoriesList = [], updateSelectedCategory }: NewsTopicsListProps) => (
  <View>
    {subCategoriesList.map((topic) => (
      <PressArea
        key={String(topic.menu_order)}
        activeOpacity={1}
        onPress={() => updateSelectedCategory(topic)}
        style={styles.row}
        testID={`topicRow-${topic.slug}`}
      >
        <BaseText look={styles.title}>{topic.title}</BaseText>
      </PressArea>
    ))}
  </View>
);

/**
 * The row has a least height, not a fixed one, so a title that wraps makes it grow.
 */
const styles = StyleSheet.create({
  row: { minHeight: scale(38), justifyContent: 'center', backgroundColor: COLORS.white },
  title: {
    fontFamily: FONTS.appFont,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(22),
    color: COLORS.grey20,
  },
});
