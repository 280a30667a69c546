/*
 * Lays out leads as a paged list of rows, with a button that leads on to all of them. The caller
 * owns the data: it hands in the list with its state, and the callbacks for more, for another try
 * and for the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import type { ShownList } from '@tavreno/common/ui/lists/ShownList';
import { LeadListItem } from '../../listings/leadRow/LeadListItem';
import { openLead } from '../../listings/leadRow/openLead';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useFirstLoad } from '../../shared/useFirstLoad';
import type { LeadRecord } from '../LeadRecord';

const { LEADS_NOTIFICATION_BUTTON, LEADS_SOURCE_NOTIFICATION } = SELLER_CONSTANTS;

interface NotificationLeadsListProps {
  list: ShownList<LeadRecord>;
  /** Above the button, when there are none. */
  empty?: ReactNode;
  isCommercial?: boolean;
  /**
   * Left out where the list is whole from the start, as with a push's leads.
   */
  onMore?: () => void;
  onTryAgain: () => void;
  onShowLeadsClick: () => void;
}

/** Some leads, and the way to all. */
export const NotificationLeadsList = ({
  list,
  empty,
  isCommercial,
  onMore,
  onTryAgain,
  onShowLeadsClick,
}: NotificationLeadsListProps) => {
  // Needed twice, under the empty content and as the footer, so the way to all leads is offered
  // with or without rows.
  const renderButton = () => (
    <View style={styles.button}>
      <PrimaryButton onPress={onShowLeadsClick} testID="showAllLeads" title={LEADS_NOTIFICATION_BUTTON} />
    </View>
  );
  // Rows are told apart by id, profile and service together: id 7 of profile u1 for rent gives
  // 7_u1_rent. Leads that share an id across services therefore keep separate rows.
  return (
    <PagedListView
      contentContainerStyle={styles.content}
      empty={
        <>
          {empty}
          {renderButton()}
        </>
      }
      failureText="The leads didn’t load"
      firstLoad={useFirstLoad()}
      footer={renderButton()}
      idOf={({ id, profile_uuid: uuid, lead_service: service }) => [id, uuid, service].join('_')}
      list={list}
      onMore={onMore}
      onTryAgain={onTryAgain}
      renderItem={(lead) => (
        <LeadListItem
          isCommercial={isCommercial}
          lead={lead}
          onItemClick={openLead}
          source={LEADS_SOURCE_NOTIFICATION}
        />
      )}
      testID="notificationLeads"
    />
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 12, padding: 16 },
  button: { width: '80%', alignSelf: 'center', marginTop: 12 },
});
