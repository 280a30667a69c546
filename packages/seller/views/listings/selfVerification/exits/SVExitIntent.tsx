/*
 * Shows a question with two answers: the main button only closes the panel, and the other hands
 * over to leaveFlow, which closes the panel first and then the flow. It keeps no state and, unlike
 * the feedback panel, asks for no reason and sends no event itself.
 */
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { PanelButtons } from '../PanelButtons';
import { SVPanel } from '../SVPanel';
import { leaveFlow } from './leaveFlow';

const { DONT_EXIT, EXIT, SV_EXIT_HEADER, SV_EXIT_SUB_HEADER } = SELLER_CONSTANTS;

/** Asks who leaves before the first photo. It stands in the one bottom panel. */
export const SVExitIntent = () => (
  <SVPanel
    footer={
      <PanelButtons
        main={{ title: DONT_EXIT, onPress: hideModalIfVisible, testID: 'svStay' }}
        other={{ title: EXIT, onPress: leaveFlow, testID: 'svExit' }}
      />
    }
    testID="svExitIntent"
  >
    <RoleText kind="heading" style={styles.text}>
      {SV_EXIT_HEADER}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {SV_EXIT_SUB_HEADER}
    </RoleText>
  </SVPanel>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
