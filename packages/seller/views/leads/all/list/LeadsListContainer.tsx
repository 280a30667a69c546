/*
 * Shows the paged list of leads and opens a sheet over it for the one that was pressed. A press
 * stores the lead and resets the view before the sheet opens, and the lead is let go once the
 * sheet has closed. While it is open, the sheet follows the lead's newest copy in the list.
 * Loading, paging and retrying are left to the parent's callbacks.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import type { ShownList } from '@tavreno/common/ui/lists/ShownList';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CHAT_LIST, getChatList } from '../../../chat/chatLists';
import { NoLeadsView } from '../../../listings/leadRow/NoLeadsView';
import { NetInfoSelectors } from '../../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useFirstLoad } from '../../../shared/useFirstLoad';
import { isSuggested, type AnyLead } from '../../parseLeads';
import { LEAD_VIEW, type LeadView } from '../card/LEAD_VIEW';
import type { StatusInfo } from '../card/leadStatus';
import { explainSilence } from '../card/useAnswerLead';
import { keyOfLead } from './allLeads';
import { LeadSheet } from './LeadSheet';
import { RevampLeadRow } from './RevampLeadRow';

/** What the red dots on the rows mean. */
const Legend = () => (
  <View style={styles.legend}>
    <View style={styles.dot} />
    <RoleText style={styles.legendText} tone="quiet">
      You are already in a chat
    </RoleText>
  </View>
);

interface LeadsListContainerProps {
  leads: ShownList<AnyLead>;
  statusInfo: StatusInfo;
  isCommercial: boolean;
  /** There may be others than those that fit. */
  isNarrowed: boolean;
  /**
   * Scrolls with the rows, as it is drawn inside the list and not above it.
   */
  header: ReactNode;
  onEndReached: () => void;
  onRefresh: () => void;
  onTryAgain: () => void;
}

/** The leads of all services, and over them the card of the one that was pressed. */
export const LeadsListContainer = ({
  leads,
  statusInfo,
  isCommercial,
  isNarrowed,
  header,
  onEndReached,
  onRefresh,
  onTryAgain,
}: LeadsListContainerProps) => {
  const isOnline = useSellerSelector(NetInfoSelectors.isNetConnected);
  // The legend is of use only to a seller whose inbox has chats in the store.
  const hasChats = useSellerSelector((state) => getChatList(state, CHAT_LIST.INBOX).items.length > 0);
  // Kept here and not in the sheet, so that a press on a row can set it before the sheet is there.
  const [childIndexModal, setChildIndexModal] = useState<LeadView>(LEAD_VIEW.CARD);
  // It stays as it was when the list comes anew beneath it.
  const [opened, setOpened] = useState<AnyLead>();
  // Cleared on closed, not on the wish to close, so the sheet keeps its content until then.
  const sheet = useSheet({ onClosed: () => setOpened(undefined) });
  // Takes the copy from the current list if the lead is still in it, else the one that was
  // pressed. So a lead that drops out of a reloaded list, say after its status changed under a
  // filter, doesn't vanish from the open sheet.
  const shown = opened && (leads.items.find((lead) => keyOfLead(lead) === keyOfLead(opened)) ?? opened);

  const open = (lead: AnyLead): void => {
    // When explainSilence returns something truthy for a seller's own lead, the card stays shut.
    // Suggested leads skip this check.
    if (!isSuggested(lead) && explainSilence(lead)) return;
    // The lead before may have been left at its status or notes; each one starts at its card.
    setChildIndexModal(LEAD_VIEW.CARD);
    setOpened(lead);
    sheet.open();
  };
  // The key on the sheet gives each lead a fresh one, with its own notes state and request for
  // pictures. useFirstLoad is a hook called within this markup, so no early return may come before
  // it.
  return (
    <View style={styles.page}>
      <PagedListView
        contentContainerStyle={styles.content}
        empty={<NoLeadsView isNarrowed={isNarrowed} />}
        failureText={isOnline ? 'Your leads didn’t load' : SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE}
        firstLoad={useFirstLoad()}
        header={
          <View style={styles.head}>
            {header}
            {hasChats && <Legend />}
          </View>
        }
        idOf={keyOfLead}
        list={leads}
        onMore={onEndReached}
        onRefresh={onRefresh}
        onTryAgain={onTryAgain}
        renderItem={(lead) => (
          <RevampLeadRow
            isCommercial={isCommercial}
            lead={lead}
            onOpen={() => open(lead)}
            statusInfo={statusInfo}
          />
        )}
        testID="allLeads"
      />
      {shown && (
        <LeadSheet
          key={keyOfLead(shown)}
          childIndexModal={childIndexModal}
          isCommercial={isCommercial}
          lead={shown}
          setChildIndexModal={setChildIndexModal}
          sheet={sheet}
          statusInfo={statusInfo}
        />
      )}
    </View>
  );
};

/**
 * The negative margin of the head undoes the 16 of padding around the content, so the header
 * reaches both edges while the rows stay inset.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ROLES.light.page },
  content: { rowGap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  head: { rowGap: 12, marginHorizontal: -16, paddingTop: 12 },
  legend: { flexDirection: 'row', alignItems: 'center', columnGap: 6, paddingHorizontal: 16 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ROLES.light.danger },
  legendText: { fontSize: 10, lineHeight: 16 },
});
