/*
 * Fills the place of an empty lead list with an icon and one text. The text depends first on
 * whether a filter is on, then on whether the user is an owner.
 */
import Inbox from 'lucide-react-native/icons/inbox';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';

const { NO_LEADS, NO_LEADS_OWNER } = SELLER_CONSTANTS;

interface NoLeadsViewProps {
  /**
   * Only for users who aren't owners: an owner's view gets no ground, whatever is passed.
   */
  bgColor?: string;
  /** There are some, but none like this. */
  isNarrowed?: boolean;
}

/** Nobody has asked yet. */
export const NoLeadsView = ({ bgColor = ROLES.light.card, isNarrowed = false }: NoLeadsViewProps) => {
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Used only when no filter narrows the list, for otherwise the hint to choose less comes first,
  // for owners too.
  const text = isOwner ? NO_LEADS_OWNER : NO_LEADS;
  return (
    <View style={[styles.place, !isOwner && { backgroundColor: bgColor }]} testID="noLeads">
      <Inbox color={ROLES.light.accent} size={72} strokeWidth={1.2} />
      <RoleText style={styles.text} tone={isOwner ? 'quiet' : 'text'}>
        {isNarrowed ? 'No lead fits this filter. Choose less, and you will see more.' : text}
      </RoleText>
    </View>
  );
};

/**
 * The ground's color is left out here because it depends on the user and the caller.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', rowGap: 25, marginVertical: 25, padding: 24, borderRadius: 10 },
  text: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
