/*
 * Lays out recommended projects either as one column or as a sideways scroll of columns with two
 * cards each. Both layouts draw their cards through the same inner function, so a card behaves
 * alike in either.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import type { PinningProject } from './PinningProject';
import { RecommendedProjectCard } from './RecommendedProjectCard';

interface RecommendedProjectsListProps {
  projects: readonly PinningProject[];
  onAddPress: (project: PinningProject) => void;
  /** In pairs, side by side: as soon as there are enough for it. */
  horizontal?: boolean;
}

/**
 * Two projects would make a single pair with nothing to scroll to; the third starts a second
 * column.
 */
const ENOUGH = 3;

export const RecommendedProjectsList = ({
  projects,
  onAddPress,
  horizontal = false,
}: RecommendedProjectsListProps) => {
  const renderProjects = (some: readonly PinningProject[]) =>
    some.map((project) => (
      <RecommendedProjectCard
        key={project.id}
        imageSize={70}
        item={project}
        onAddPress={onAddPress}
        testId="pinRecommended"
      />
    ));
  if (!horizontal || projects.length < ENOUGH)
    return <View style={styles.list}>{renderProjects(projects)}</View>;
  // An even index takes itself and its neighbour, an odd one adds nothing. Five projects give [0,
  // 1], [2, 3] and [4]. The extra brackets are needed because `flatMap` removes one level.
  const pairs = projects.flatMap((_project, index) => (index % 2 ? [] : [projects.slice(index, index + 2)]));
  return (
    <ScrollView
      contentContainerStyle={styles.columns}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {pairs.map((pair) => (
        <View key={pair[0]?.id} style={styles.column} testID="projectColumn">
          {renderProjects(pair)}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * The 32 is the padding of 16 on both sides: a window of 340 gives columns of 308, one of 360 the
 * full 320.
 */
const styles = StyleSheet.create({
  list: { rowGap: 16, paddingHorizontal: 16 },
  columns: { columnGap: 16, paddingHorizontal: 16 },
  // On a narrow phone its button would lie outside.
  column: { rowGap: 16, width: Math.min(320, WINDOW_WIDTH - 32) },
});
