/*
 * Confirms that somebody was removed from the team and offers to email their leads to the broker.
 * Sending closes the view and dispatches emailSubBrokerLeads; putting it off just closes. Both
 * ways go through onClose, so the parent decides what becomes of the view.
 */
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { emailSubBrokerLeads } from './teamActions';
import { TeamNews } from './TeamNews';

const {
  DOWNLOAD_MESSAGE_ONE,
  DOWNLOAD_MESSAGE_TWO,
  EMAIL_LEADS_LATER,
  NOTE_MESSAGE,
  SUB_BROKER_REMOVED,
  TEXT_EMAIL,
  TITLE_LEADS,
} = SELLER_CONSTANTS;

interface RemovalSuccessProps {
  name: string;
  /**
   * The uuid picks whose leads are sent, while name is used for the texts alone.
   */
  selectedSubBroker: { readonly uuid?: string };
  onClose: () => void;
}

/** Who has left takes their leads along, unless the broker asks for them. */
export const RemovalSuccess = ({ name, selectedSubBroker, onClose }: RemovalSuccessProps) => {
  const dispatch = useSellerDispatch();
  // Closes before the request goes out, so nothing here waits for an answer and no onSuccess is
  // passed. The uuid comes from the props of this render, so it is still at hand after onClose.
  const sendLeads = (): void => {
    onClose();
    dispatch(emailSubBrokerLeads({ uuid: selectedSubBroker.uuid ?? '' }));
  };
  return (
    <TeamNews testID="subBrokerRemoved" title={SUB_BROKER_REMOVED}>
      <RoleText style={styles.text} tone="quiet">
        {`${DOWNLOAD_MESSAGE_ONE} ${name}’s\n${DOWNLOAD_MESSAGE_TWO}`}
      </RoleText>
      <PrimaryButton
        onPress={sendLeads}
        testID="emailLeads"
        title={`${TEXT_EMAIL} ${name}’s ${TITLE_LEADS}`}
      />
      <ActionButton
        backgroundColor={ROLES.light.card}
        onPress={onClose}
        testID="emailLeadsLater"
        title={EMAIL_LEADS_LATER}
        titleColor={ROLES.light.accent}
      />
      <RoleText kind="note" style={styles.text} tone="quiet">
        {NOTE_MESSAGE}
      </RoleText>
    </TeamNews>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
