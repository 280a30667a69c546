/*
 * Confirms that the certificate was saved and closes the modal on OK. It draws nothing unless the
 * store's success flag is set.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ReraSelectors } from './reraCertificate';

/**
 * `saveEpic` runs the callback that brings up this view just before it emits the flag. Until the
 * flag arrives this returns null, and then the selector makes it draw the confirmation.
 */
export const ReraUploadSuccess = () =>
  useSellerSelector(ReraSelectors.getReraUploadSuccess) ? (
    <View accessibilityLiveRegion="polite" style={styles.content}>
      <CircleCheck color={ROLES.light.card} fill={ROLES.light.success} size={50} style={styles.icon} />
      <RoleText kind="heading" style={styles.text}>
        {SELLER_CONSTANTS.CERTIFICATE_UPLOADED_SUCCESSFULLY}
      </RoleText>
      <PrimaryButton onPress={() => hideModal()} testID="certificateOk" title={SELLER_CONSTANTS.OK} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  content: { rowGap: 16, paddingVertical: 16 },
  text: { textAlign: 'center' },
  icon: { alignSelf: 'center' },
});
