/*
 * Lists the people who were removed from the team and lets the broker have their leads emailed.
 * The store supplies the page and the state of its request, SubBrokerPages handles turning and
 * retrying, and each row dispatches emailSubBrokerLeads for its uuid. When that reports success,
 * isSent opens the sheet with the confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { EmailLeadsSuccess } from './EmailLeadsSuccess';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { SubBrokerPages } from './SubBrokerPages';
import { SubBrokerRow } from './SubBrokerRow';
import { emailSubBrokerLeads } from './teamActions';

const { EMAIL_LEADS_TO_ME, REMOVED_SUB_BROKERS } = SELLER_CONSTANTS;

/** Who has left. Their leads can still be had. */
export const InactiveSubBrokers = () => {
  const dispatch = useSellerDispatch();
  const page = useSellerSelector(SubBrokerManagementSelectors.getInActiveSubBroker);
  const { status } = useSellerSelector(SubBrokerManagementSelectors.getListRequests).inactive;
  const [isSent, setSent] = useState(false);
  // isSent has to fall back once the sheet is closed, or the next success would set true over true
  // and open nothing.
  const sheet = useSheet({ isOpen: isSent, onClosed: () => setSent(false) });
  // Nothing is drawn while there is nobody to list, unless the request failed: then the section
  // must stay so that the retry in SubBrokerPages can be reached. Hooks have to stay above this
  // return, as their order may not change between renders.
  if (!page?.sub_brokers.length && status !== 'error') return null;
  return (
    <View style={styles.section} testID="removedSubBrokers">
      <RoleText kind="note" style={styles.title} tone="quiet">
        {REMOVED_SUB_BROKERS}
      </RoleText>
      <SubBrokerPages
        page={page}
        renderRow={(person) => (
          <SubBrokerRow
            key={person.uuid}
            action={EMAIL_LEADS_TO_ME}
            onPress={() =>
              dispatch(emailSubBrokerLeads({ uuid: person.uuid, onSuccess: () => setSent(true) }))
            }
            person={person}
          />
        )}
        status="inactive"
      />
      <Sheet sheet={sheet}>
        <EmailLeadsSuccess onClose={() => sheet.close('button')} />
      </Sheet>
    </View>
  );
};

const styles = StyleSheet.create({ section: { marginTop: 16 }, title: { marginBottom: 8 } });
