/*
 * Fetches the suggested leads of one service and lists what the store holds for it. The fetch runs
 * on mount and again when service or propertyId changes; refreshing and trying again dispatch the
 * same action. Nothing is taken from the dispatch itself, as the leads and their loading state
 * come back through the selector.
 */
import { useEffect } from 'react';
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingService } from '../../listings/listingKeys';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fetchSuggestedLeads } from '../leadActions';
import { LeadsSelector } from '../lists/LeadSelectors';
import { BonusLeadCard } from './BonusLeadCard';
import { BonusLeadCardSkeleton } from './BonusLeadCardSkeleton';
import { SUGGESTED } from './SUGGESTED';

const Nobody = () => (
  <View style={styles.empty} testID="noBonusLeads">
    <Gift color={ROLES.light.accent} size={72} strokeWidth={1.2} />
    <RoleText style={styles.emptyText}>{SUGGESTED.NOBODY_HERE}</RoleText>
  </View>
);

/**
 * An id may be a number or a string on either side, so both are turned into strings before
 * comparing: 42 matches '42'. Leaving propertyId out keeps every lead of the service.
 */
interface BonusLeadCardsProps {
  service: ListingService;
  /** Only those for this listing. */
  propertyId?: number | string;
}

/** All bonus leads for a service’s homes, or for one of them. */
export const BonusLeadCards = ({ service, propertyId }: BonusLeadCardsProps) => {
  const dispatch = useSellerDispatch();
  // Until the store has an entry for this service, the list is empty but counts as loading, so it
  // doesn't pass for a finished search without results.
  const {
    data = [],
    isLoading = true,
    hasFailed,
  } = useSellerSelector((state) => LeadsSelector.getSuggestedLeads(state)?.[service]) ?? {};
  // Those of another listing may be there still.
  const leads = data.filter(
    ({ service_object_id: id }) => propertyId === undefined || String(id) === String(propertyId),
  );
  // A failure counts only once loading is over: isLoading with hasFailed gives 'loading',
  // hasFailed alone gives 'failed', neither gives 'here'.
  const settled = hasFailed ? 'failed' : 'here';
  const state = isLoading ? 'loading' : settled;
  // The void drops what dispatch returns. That matters most in the effect below, since React takes
  // an effect's return value for its cleanup function.
  const load = (): void => void dispatch(fetchSuggestedLeads({ service, propertyId }));
  useEffect(
    () => void dispatch(fetchSuggestedLeads({ service, propertyId })),
    [dispatch, service, propertyId],
  );
  return (
    <PagedListView
      contentContainerStyle={styles.list}
      empty={<Nobody />}
      firstLoad={<BonusLeadCardSkeleton />}
      idOf={({ lead_id: id }) => id}
      list={wholeList(leads, state)}
      onRefresh={load}
      onTryAgain={load}
      renderItem={(lead, index) => <BonusLeadCard isFirst={index === 0} lead={lead} />}
      testID="bonusLeads"
    />
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 12, padding: 16 },
  empty: { alignItems: 'center', rowGap: 20, paddingVertical: 64, paddingHorizontal: 24 },
  emptyText: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
