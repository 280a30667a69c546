/*
 * Draws the row of status tags over a list, with a number on each, and a line saying how many
 * listings the choice leaves. It holds no choice itself: a press goes through settleTags together
 * with the tags chosen before, and the result is handed to onChange.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FilterTagGroup } from '../../shared/FilterTagGroup';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { LISTINGS_SCREEN_TEXTS } from '../filters/listingFilterVocabulary';
import type { ListingService } from '../listingKeys';
import { offeredTags, settleTags } from './listingTags';
import {
  countOfTag,
  getCommercialListingsCount,
  getResidentialListingsCount,
  NOT_COUNTED,
} from './tabCounts';

interface StatusTagsProps {
  service: ListingService;
  isCommercial: boolean;
  chosen: readonly string[];
  onChange: (tags: readonly string[]) => void;
  /** How many listings the list has in all. */
  total: number | undefined;
}

/** The statuses to choose from, each with its number, and how many listings that leaves. */
export const StatusTags = ({ service, isCommercial, chosen, onChange, total }: StatusTagsProps) => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const tags = offeredTags(service, isOwner);
  // Joined to a string because the selector’s result is compared by identity: a new array each
  // time would render again after every store change. Counts of 5, 2 and 1 become “5,2,1” and are
  // split again, so counts[index] belongs to tags[index].
  const counts = useSellerSelector((state) =>
    tags.map((tag) => countOfTag(state, tag, service, isCommercial)).join(),
  ).split(',');
  const all = useSellerSelector(isCommercial ? getCommercialListingsCount : getResidentialListingsCount);
  // Until the service has been counted, tags stand without numbers and the summary line is left
  // out. That line also waits for total, where 0 is a valid number and is shown.
  const isCounted = all[service] !== NOT_COUNTED;
  return (
    <View style={styles.head}>
      <FilterTagGroup
        displayTags={tags.map((tag, index) => (isCounted ? `${tag} (${counts[index]})` : tag))}
        scrollViewEnabled
        selectedTags={chosen}
        setSelectedTags={(pressed) => onChange(settleTags(chosen, pressed))}
        tags={tags}
        tagsViewStyle={styles.tags}
        unselectedTextColor={ROLES.light.quiet}
      />
      {isCounted && total !== undefined && (
        <RoleText kind="note" style={styles.count} tone="quiet">
          {`${LISTINGS_SCREEN_TEXTS.SHOWING} ${total} out of ${all[service]} ${LISTINGS_SCREEN_TEXTS.PROPERTIES}`}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  head: { rowGap: 12, marginHorizontal: -16, paddingTop: 12 },
  tags: { paddingHorizontal: 16 },
  count: { paddingHorizontal: 16 },
});
