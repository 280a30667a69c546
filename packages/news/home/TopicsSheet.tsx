/*
 * Puts the list of topics under a heading into a bottom sheet. Opening and closing belong to the
 * parent, which holds the sheet's handle through the ref passed on here.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomModal, type BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { scale } from '@tavreno/common/ui/theme/scaling';
import type { Topic } from '../content/newsSite';
import { textStyles } from '../parts/textStyles';
import { NewsTopicsList } from './NewsTopicsList';

interface TopicsSheetProps {
  ref: Ref<BottomModalHandle>;
  topics: readonly Topic[];
  /**
   * Choosing a topic doesn't close the sheet by itself; the parent has to do that.
   */
  onChoose: (topic: Topic) => void;
}

export const TopicsSheet = ({ ref, topics, onChoose }: TopicsSheetProps) => {
  // Passed to the sheet as a function, not as finished elements, so the sheet itself calls it for
  // its content. It reads the topics of the latest render.
  const renderTopics = () => (
    <View style={styles.list}>
      <BaseText accessibilityRole="header" look={[textStyles.section, styles.title]}>
        All topics
      </BaseText>
      <NewsTopicsList subCategoriesList={topics} updateSelectedCategory={onChoose} />
    </View>
  );
  return <BottomModal ref={ref} content={renderTopics} handleSafeArea />;
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: scale(24), paddingBottom: scale(24) },
  title: { marginBottom: 8 },
});
