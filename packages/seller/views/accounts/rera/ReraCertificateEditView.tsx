/*
 * Shows the stored certificate in a bordered box above a button for choosing another. It only
 * reports the press through `onPick`; the modal picks the file and changes the view. The button
 * has the same test id as the one in ReraUploadPicker, so a test can press either.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { CertificateRow } from './CertificateRow';
import { ReraSelectors } from './reraCertificate';

/** The certificate that is there, and a way to replace it. */
export const ReraCertificateEditView = ({ onPick }: { onPick: () => void }) => (
  <>
    <View style={styles.card}>
      <CertificateRow certificate={useSellerSelector(ReraSelectors.getReraCertificate)} />
    </View>
    <PrimaryButton
      onPress={onPick}
      testID="pickCertificate"
      title={SELLER_CONSTANTS.UPLOAD_NEW_CERTIFICATE}
    />
  </>
);

/**
 * The border is set here because CertificateRow draws none of its own.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: COLORS.grey30 },
});
