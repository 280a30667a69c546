import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@tavreno/common/shared/utilities/textCleaners';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from './analytics';
import { callLink, openContact } from './openContact';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { Analytics } from './sellerEvents';
import { useSellerDispatch } from './state/useSellerDispatch';

const { CALL_FROM_THIS_NUMBER, CALL_SUPPORT, CALL_SUPPORT_TIME, YOUR_NAME, YOUR_NUMBER } = SELLER_CONSTANTS;

interface CustomerSupportCardProps {
  /** The seller's own, by which our support knows them. */
  name: string;
  phoneNumber: string;
  contactCustomerSupportNumber: string;
  /** Where they ask for help. */
  source: string;
  service?: string;
}

const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <RoleText kind="note" tone="quiet">
      {label}
    </RoleText>
    <RoleText>{text}</RoleText>
  </View>
);

/** Leads a seller to our support, and says as whom they are known there. */
export const CustomerSupportCard = ({
  name,
  phoneNumber,
  contactCustomerSupportNumber,
  source,
  service,
}: CustomerSupportCardProps) => {
  const dispatch = useSellerDispatch();
  const call = (): void => {
    trackEvent(source, Analytics.EVENT_ACTION.CLICKED, {
      ...Analytics.EVENT_LABEL.callIconLabel,
      ...(service && { service_type: service }),
    });
    void openContact(callLink(contactCustomerSupportNumber), dispatch);
  };
  return (
    <Card style={styles.card} testID="customerSupport">
      {name !== '' && <Fact label={YOUR_NAME} text={name} />}
      <Fact label={YOUR_NUMBER} text={formatPhoneNumber(phoneNumber)} />
      <RoleText kind="note" tone="quiet">
        {`${CALL_FROM_THIS_NUMBER} ${CALL_SUPPORT_TIME}`}
      </RoleText>
      <PrimaryButton onPress={call} testID="callSupport" title={CALL_SUPPORT} />
      <RoleText kind="note" style={styles.number} tone="quiet">
        {contactCustomerSupportNumber}
      </RoleText>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', rowGap: 12 },
  fact: { rowGap: 2 },
  number: { textAlign: 'center' },
});
