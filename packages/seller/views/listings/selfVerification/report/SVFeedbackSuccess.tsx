import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SVPanel } from '../SVPanel';

const { OKAY_THANKS, SV_FEEDBACK_SUB_TEXT, SV_FEEDBACK_SUCCESS } = SELLER_CONSTANTS;

export const SVFeedbackSuccess = () => (
  <SVPanel
    footer={
      <ActionButton
        containerStyle={styles.button}
        onPress={hideModalIfVisible}
        testID="svReportDone"
        title={OKAY_THANKS}
        titleColor={ROLES.light.accent}
      />
    }
    testID="svFeedbackSuccess"
  >
    <CircleCheck color={ROLES.light.success} size={50} style={styles.icon} />
    <RoleText kind="heading" style={styles.text}>
      {SV_FEEDBACK_SUCCESS}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {SV_FEEDBACK_SUB_TEXT}
    </RoleText>
  </SVPanel>
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  text: { textAlign: 'center' },
  button: { height: 48, borderRadius: 8, backgroundColor: ROLES.light.inset },
});
