/*
 * Tells the broker that the new person has been added, by the name in the store, with one button
 * that hands over to onClose.
 */
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { TeamNews } from './TeamNews';

const { DONE, SUB_BROKER_CREATED, SUB_BROKER_SUCCESS_MSG } = SELLER_CONSTANTS;

export const SubBrokerCreated = ({ onClose }: { onClose: () => void }) => {
  // Read through another selector than the details typed in the form. A missing name becomes '',
  // which keeps the word undefined out of the message.
  const { name = '' } = useSellerSelector(SubBrokerManagementSelectors.getCreatedSubBroker);
  return (
    <TeamNews testID="subBrokerCreated" title={SUB_BROKER_CREATED}>
      <RoleText style={styles.text} tone="quiet">{`${name} ${SUB_BROKER_SUCCESS_MSG}`}</RoleText>
      <PrimaryButton onPress={onClose} testID="subBrokerCreatedDone" title={DONE} />
    </TeamNews>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
