/*
 * Shows a spinner while a certificate is uploaded and saved, and the error with a button for
 * another file once either request has failed. The switch between the two rests only on the error
 * in the store. Success is not handled here: the modal replaces this view when its callback runs.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ReraSelectors } from './reraCertificate';

/** Until the certificate is saved, or what stood against it. */
export const ReraUploadProgress = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const { show: hasFailed, message } = useSellerSelector(ReraSelectors.getReraUploadError);
  // Both outcomes share one live region, so Android's screen reader can announce the error when it
  // takes the place of the spinner.
  return (
    <View accessibilityLiveRegion="polite" style={styles.content}>
      {hasFailed ? (
        <>
          <CircleAlert color={ROLES.light.danger} size={40} style={styles.icon} />
          <RoleText style={styles.text} testID="certificateError">
            {message}
          </RoleText>
          <PrimaryButton onPress={onTryAgain} testID="certificateTryAgain" title="Choose another file" />
        </>
      ) : (
        <>
          <ActivityIndicator color={ROLES.light.accent} size="large" />
          <RoleText style={styles.text}>Your certificate is on its way …</RoleText>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 16, paddingVertical: 16 },
  text: { textAlign: 'center' },
  icon: { alignSelf: 'center' },
});
