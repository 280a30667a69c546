/*
 * Shows the helpline’s number and dials it at a tap. Text and link are fixed when the module
 * loads; the tap checks the link, reports the event and then opens the dialler.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle, View } from 'react-native';
import { canOpenUrl, openUrl } from '@tavreno/common/platform/openUrl';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import { sendSVEvents } from '../sendSVEvents';
import { helplineContants } from './REMINDER_CONSTANTS';

interface SVHelplineProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Of what leads to the number … */
  textStyle1?: StyleProp<TextStyle>;
  /** … and of the number. */
  textStyle2?: StyleProp<TextStyle>;
}

const { FOR_ANY_ISSUES_CALL, TEL_URL, TOLL_FREE_NUMBER } = helplineContants;

const call = async (): Promise<void> => {
  // The press handler drops the promise, so a rejection has to end here or it would go unhandled.
  try {
    // The event comes after this check, so a tap that can’t lead to a call isn’t reported.
    if (!TEL_URL || !(await canOpenUrl(TEL_URL))) return;
    sendSVEvents(SV_ACTIONS.TOLL_FREE_NUMBER_CLICKED);
    await openUrl(TEL_URL);
  } catch {
    // A phone without a dialler.
  }
};

export const SVHelpline = ({ containerStyle, textStyle1, textStyle2 }: SVHelplineProps) => (
  <View style={[styles.row, containerStyle]}>
    <RoleText kind="note" style={textStyle1} tone="quiet">
      {FOR_ANY_ISSUES_CALL}
    </RoleText>
    <PressArea hitSlop={14} onPress={() => void call()} testID="svHelpline">
      <RoleText kind="note" style={textStyle2} tone="accent">
        {TOLL_FREE_NUMBER}
      </RoleText>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 8 },
});
