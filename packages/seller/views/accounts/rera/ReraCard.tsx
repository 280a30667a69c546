/*
 * Shows the certificate on the profile in one of two forms, depending on whether the store holds a
 * registration number. Without one the card asks for an upload; with one it shows the certificate,
 * its end date and a link to the document. Both forms open the same modal, and the flag they pass
 * decides its first view. Both also show the last upload error, which lies in the store and so
 * outlives the modal.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CertificateRow } from './CertificateRow';
import { openReraCertificate } from './ReraCertificateModal';
import { ReraSelectors } from './reraCertificate';

const { EDIT_RERA_CERTIFICATE, UPLOAD_DESCRIPTION, UPLOAD_RERA_CERTIFICATE } = SELLER_CONSTANTS;

/** What stood against the last one: whoever closed the page of its upload hears of it here. */
const UploadError = () => {
  // Starting another upload clears the message in the store, and this alert goes away with it.
  const { show: hasFailed, message } = useSellerSelector(ReraSelectors.getReraUploadError);
  return hasFailed ? (
    <RoleText accessibilityRole="alert" kind="note" testID="certificateNotSaved" tone="danger">
      {message}
    </RoleText>
  ) : null;
};

/** A broker's certificate on their profile, or the place where it is missing. */
export const ReraCard = () => {
  const certificate = useSellerSelector(ReraSelectors.getReraCertificate);
  const { absolute_url: address, end_date: end } = certificate;
  // The number alone decides. A document whose upload gave an address but no number still gets the
  // form that asks for a certificate.
  if (!certificate.rera_number)
    return (
      <Card style={styles.card} testID="reraCard" title={UPLOAD_RERA_CERTIFICATE}>
        <RoleText tone="quiet">{UPLOAD_DESCRIPTION}</RoleText>
        <UploadError />
        <PrimaryButton
          onPress={() => openReraCertificate(false)}
          testID="addCertificate"
          title="Add certificate"
        />
      </Card>
    );
  // The date text stays in the row even when there is no end date. With `space-between` it keeps
  // the link at the right edge; as an only child the link would move to the left.
  return (
    <Card
      extra={
        <PressArea
          accessibilityLabel="Replace the certificate"
          hitSlop={12}
          onPress={() => openReraCertificate(true)}
          testID="editCertificate"
        >
          <Pencil color={ROLES.light.accent} size={18} />
        </PressArea>
      }
      style={styles.card}
      testID="reraCard"
      title={EDIT_RERA_CERTIFICATE}
    >
      <CertificateRow certificate={certificate} />
      <UploadError />
      <View style={styles.foot}>
        <RoleText kind="note" tone="quiet">
          {end && `Valid until ${end}`}
        </RoleText>
        {address !== '' && (
          <PressArea accessibilityRole="link" hitSlop={12} onPress={() => void openInBrowser(address)}>
            <RoleText kind="note" tone="accent">
              View certificate
            </RoleText>
          </PressArea>
        )}
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 12 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
});
