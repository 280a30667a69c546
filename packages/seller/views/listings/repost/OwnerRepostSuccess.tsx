/*
 * Tells the owner that the repost went through. The cross and the button below both call onClose
 * and nothing else, so where the seller lands is up to the parent.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { REPOST_SUCCESS, REPOST_SUCCESS_SUB_MSG, VIEW_LISTING } = SELLER_CONSTANTS;

/**
 * It doesn't take itself off the screen: onClose has to do so. In OwnerRepostModal that is
 * hideModal, which removes the whole box and not just this step.
 */
export const OwnerRepostSuccess = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.success}>
    <PressArea accessibilityLabel="Close" hitSlop={12} onPress={onClose} style={styles.close}>
      <CircleX color={ROLES.light.quiet} size={24} />
    </PressArea>
    <PartyPopper color={ROLES.light.accent} size={64} />
    <RoleText kind="heading" style={styles.text}>
      {REPOST_SUCCESS}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {REPOST_SUCCESS_SUB_MSG}
    </RoleText>
    <PrimaryButton onPress={onClose} style={styles.button} title={VIEW_LISTING} />
  </View>
);

const styles = StyleSheet.create({
  success: { alignItems: 'center', rowGap: 12 },
  close: { alignSelf: 'flex-end' },
  text: { textAlign: 'center' },
  button: { width: '80%', marginTop: 12 },
});
