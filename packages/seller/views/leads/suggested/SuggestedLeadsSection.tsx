/*
 * Combines the entry to the chat leads with a panel of suggested leads that opens and closes. On
 * mount it fetches the suggestions and reports a view; the leads and their loading state then
 * arrive through the store. Whether the panel is open is local state, and a ref remembers the last
 * loading flag so that an empty result is reported when loading ends. Opening the panel hides the
 * chat entry, and closing it reports what was listed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingService } from '../../listings/listingKeys';
import { InfoTooltip } from '../../shared/InfoTooltip';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchSuggestedLeads } from '../leadActions';
import { LeadsSelector } from '../lists/LeadSelectors';
import { ChatLeadsCard } from './ChatLeadsCard';
import { SUGGESTED } from './SUGGESTED';
import type { SuggestedLeadCard } from './SuggestedLead';
import { SuggestedLeadWays } from './SuggestedLeadWays';
import { tellSuggestions } from './suggestionEvents';

/**
 * Appears only while loading with no leads in the store, so a reload keeps the leads already there
 * on screen.
 */
const Placeholder = () => (
  <Stub style={styles.card}>
    <StubBlock height={16} width={48} />
    <StubBlock height={20} width="70%" />
    <StubBlock height={14} width="90%" />
  </Stub>
);

/**
 * An empty value renders nothing at all, so a lead without a price shows no bare 'Budget' label.
 */
const Fact = ({ label, value }: { label: string; value: string }) =>
  value !== '' && (
    <View style={styles.fact}>
      <RoleText style={styles.label} tone="quiet">
        {label}
      </RoleText>
      <RoleText style={styles.value}>{value}</RoleText>
    </View>
  );

/**
 * Leaves drawsAttention unset, so the greeting buttons in this panel stay still.
 */
const Suggestion = ({ lead }: { lead: SuggestedLeadCard }) => (
  <View style={styles.lead} testID="suggestedLead">
    <RoleText kind="heading" style={styles.name}>
      {lead.buyer_name ?? ''}
    </RoleText>
    <Fact label="Budget" value={lead.price} />
    <Fact label="Searching for" value={lead.bhkInfo} />
    <Fact label="Locality" value={lead.address} />
    <SuggestedLeadWays lead={lead} />
  </View>
);

/**
 * Used for both states of the panel; the text alone differs, SUBTITLE when closed and DESCRIPTION
 * when open.
 */
const Heading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <View style={styles.badge}>
      <RoleText kind="note" style={styles.badgeText}>
        {SUGGESTED.NEW}
      </RoleText>
    </View>
    <RoleText kind="heading" style={styles.title}>
      {SUGGESTED.TITLE}
    </RoleText>
    <RoleText kind="note" tone="quiet">
      {text}
    </RoleText>
  </View>
);

/**
 * Needs chat leads to appear. With neither suggestions nor chat leads the section stays empty once
 * loading ends.
 */
const Nobody = () => (
  <View style={[styles.card, styles.row]} testID="noSuggestions">
    <View style={styles.heading}>
      <RoleText>{SUGGESTED.NOBODY_TITLE}</RoleText>
      <RoleText kind="note" tone="quiet">
        {SUGGESTED.NOBODY_SUBTITLE}
      </RoleText>
    </View>
    <InfoTooltip content={SUGGESTED.INFO} label="What are bonus leads?">
      <Info color={ROLES.light.quiet} size={20} />
    </InfoTooltip>
  </View>
);

interface SuggestedLeadsSectionProps {
  service: ListingService;
  /** How many have written a message. */
  chatLeadsCount: number;
  /**
   * Called when the chat entry is pressed; where that leads is up to the caller.
   */
  onOpenChatLeads: () => void;
}

/** Above a service’s leads: those who wrote a message, and others whom the seller may write to. */
export const SuggestedLeadsSection = ({
  service,
  chatLeadsCount,
  onOpenChatLeads,
}: SuggestedLeadsSectionProps) => {
  // Reading the paid flag through getState gives its value at the moment of the event, without a
  // redraw whenever it changes.
  const { dispatch: send, getState } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  // Before the store has an entry, the section counts as loading. The placeholder thus shows from
  // the first render, and no empty result is reported before a fetch has run.
  const { data: leads, isLoading } = useSellerSelector(
    (state) => LeadsSelector.getSuggestedLeads(state)?.[service],
  ) ?? {
    data: EMPTY_STATE.ARRAY as readonly SuggestedLeadCard[],
    isLoading: true,
  };
  const [isOpen, setOpen] = useState(false);
  const hasLeads = leads.length > 0;
  const hasChatLeads = chatLeadsCount > 0;

  // Runs once per mount with the service of that moment. Another service needs a new mount to get
  // its own fetch and view event.
  const begin = useEffectEvent(() => {
    dispatch(fetchSuggestedLeads({ service }));
    dispatch(
      tellSuggestions('SUGGESTION_VIEW', service, { isPaidUser: UserSelectors.getIsPaidProfile(getState()) }),
    );
  });
  useEffect(() => begin(), []);

  // A ref and not state, since remembering the flag must not cause a redraw.
  const wasLoading = useRef(false);
  // Reports only the step from loading to not loading with no leads. A first run with loads false
  // sends nothing, because the ref starts as false. The ref must be set after the check, or the
  // previous value would be lost.
  const tellNobody = useEffectEvent((loads: boolean) => {
    if (wasLoading.current && !loads && !hasLeads) dispatch(tellSuggestions('NO_SUGGESTION_VIEW', service));
    wasLoading.current = loads;
  });
  // Only a change of isLoading triggers this; the effect event still sees the current hasLeads.
  useEffect(() => tellNobody(isLoading), [isLoading]);
  // Depends on the boolean, not on the count: going from 0 to 2 chat leads sends the event, going
  // from 2 to 5 doesn't.
  useEffect(() => {
    if (hasChatLeads) dispatch(tellSuggestions('IMPRESSION_LEAD_SECTION', service));
  }, [hasChatLeads, dispatch, service]);

  // Two leads for the listings 7 and 9 are reported as a count of 2 and the ids '7,9'. Ids aren't
  // made unique, so two leads for listing 7 give '7,7'.
  const close = (): void => {
    setOpen(false);
    dispatch(
      tellSuggestions('CLOSE_SUGGESTION', service, {
        suggestedLeadsCount: leads.length,
        propertyIds: leads.map(({ service_object_id: id }) => id).join(),
      }),
    );
  };

  const renderSuggestions = () => {
    // Checked before isOpen, so an open panel gives way if its leads disappear. isOpen stays true
    // meanwhile, and the panel is open again when leads return.
    if (!hasLeads) {
      if (isLoading) return <Placeholder />;
      return hasChatLeads && <Nobody />;
    }
    return isOpen ? (
      <View style={styles.card} testID="suggestions">
        <View style={styles.row}>
          <Heading text={SUGGESTED.DESCRIPTION} />
          <PressArea accessibilityLabel="Close" hitSlop={12} onPress={close} testID="closeSuggestions">
            <X color={ROLES.light.text} size={20} />
          </PressArea>
        </View>
        {leads.map((lead) => (
          <Suggestion key={lead.lead_id} lead={lead} />
        ))}
      </View>
    ) : (
      <PressArea onPress={() => setOpen(true)} style={[styles.card, styles.row]} testID="openSuggestions">
        <Heading text={SUGGESTED.SUBTITLE} />
        <ChevronDown color={ROLES.light.accent} size={20} />
      </PressArea>
    );
  };
  // The chat entry is hidden only while the open panel is really drawn; isOpen without leads keeps
  // it visible.
  return (
    <View style={styles.section}>
      {hasChatLeads && !(isOpen && hasLeads) && (
        <ChatLeadsCard count={chatLeadsCount} onPress={onOpenChatLeads} />
      )}
      {renderSuggestions()}
    </View>
  );
};

/**
 * The fixed label width lines up the values of all facts in one column. The panel is tinted, and
 * each lead in it has the card colour to stand out.
 */
const styles = StyleSheet.create({
  section: { rowGap: 12 },
  card: { rowGap: 12, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.tint },
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  heading: { flex: 1, rowGap: 4 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: ROLES.light.accent,
  },
  badgeText: { fontSize: 10, lineHeight: 14, color: ROLES.light.card },
  title: { fontSize: 16, lineHeight: 20 },
  lead: { rowGap: 8, padding: 12, borderRadius: 8, backgroundColor: ROLES.light.card },
  name: { fontSize: 16, lineHeight: 20 },
  fact: { flexDirection: 'row', columnGap: 12 },
  label: { width: 96 },
  value: { flex: 1 },
});
