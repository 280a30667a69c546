/*
 * Confirms a sent report with a heading and a quieter line, in the same `SVDonePanel` as the
 * reminder’s confirmation; it takes no props and keeps no state.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SVDonePanel } from '../SVDonePanel';

const { SV_FEEDBACK_SUB_TEXT, SV_FEEDBACK_SUCCESS } = SELLER_CONSTANTS;

export const SVFeedbackSuccess = () => (
  <SVDonePanel Icon={CircleCheck} buttonTestID="svReportDone" testID="svFeedbackSuccess">
    <RoleText kind="heading" style={styles.text}>
      {SV_FEEDBACK_SUCCESS}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {SV_FEEDBACK_SUB_TEXT}
    </RoleText>
  </SVDonePanel>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
