/*
 * Offers the projects in the store as a row of tags and marks the one that the parent names. The
 * choice is kept by the parent: a press is handed up and comes back as `selectedProject`.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FilterTagGroup } from '../../shared/FilterTagGroup';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getFormattedProjectNames } from './campaignFigures';

interface AMProjectNameListProps {
  selectedProject: number;
  /**
   * Takes a list because the tag group works with lists. An empty one is held back below, so the
   * first id is there to be read.
   */
  setSelectedProject: (ids: readonly number[]) => void;
}

/** A builder’s projects with campaigns, to choose one of them. */
export const AMProjectNameList = ({ selectedProject, setSelectedProject }: AMProjectNameListProps) => {
  // Names and ids are both taken from this one array, so the two lists given to the tag group keep
  // the same order.
  const projects = getFormattedProjectNames(
    useSellerSelector(({ builderStats }) => builderStats.AMProjectsNameMap),
  );
  if (!projects.length) return null;
  return (
    <FilterTagGroup
      displayTags={projects.map(({ name }) => name)}
      scrollViewEnabled
      selectedTags={[selectedProject]}
      selectedTagStyle={styles.selected}
      selectedTextSize={12}
      setSelectedTags={(ids) => ids.length > 0 && setSelectedProject(ids)}
      tags={projects.map(({ id }) => id)}
      tagsViewStyle={styles.tags}
      tagType={SELLER_CONSTANTS.TAG_TYPE_RADIO}
      unselectedTagStyle={styles.unselected}
      unselectedTextColor={ROLES.light.quiet}
      unselectedTextSize={12}
    />
  );
};

const styles = StyleSheet.create({
  tags: { paddingHorizontal: 16 },
  selected: { borderRadius: 16, backgroundColor: COLORS.purple },
  unselected: { borderRadius: 16 },
});
