/*
 * Shows a closing message in a sheet that a parent opens through the ref. The index of the last
 * question picks the subtitle, and the button at the bottom closes the sheet. The component keeps
 * no state besides the sheet's own.
 */
import { useImperativeHandle, type Ref } from 'react';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NPS_CONSTANTS } from './NPS_CONSTANTS';

const { THANKYOU_TITLE, THANKYOU_SUBTITLE_1, THANKYOU_SUBTITLE_2, THANKYOU_SUBTITLE_3, DONE } = NPS_CONSTANTS;

interface SurveyThankYouPopupProps {
  ref?: Ref<{ openModal: () => void }>;
  /**
   * Counted from zero: 0 picks the first subtitle and 1 the second. Any other index falls outside
   * the pair and gets the third.
   */
  questionTagIndex: number;
}

/** The end of a survey, by the question that was the last. */
export const SurveyThankYouPopup = ({ ref, questionTagIndex }: SurveyThankYouPopupProps) => {
  const sheet = useSheet();
  // Only opening is exposed; closing stays with the sheet. Without a dependency list the handle is
  // renewed on each render and so carries the current function.
  useImperativeHandle(ref, () => ({ openModal: sheet.open }));
  return (
    <Sheet sheet={sheet}>
      <View style={styles.content} testID="surveyThanks">
        <CircleCheck color={ROLES.light.success} size={56} />
        <RoleText kind="title">{THANKYOU_TITLE}</RoleText>
        <RoleText style={styles.text} tone="quiet">
          {[THANKYOU_SUBTITLE_1, THANKYOU_SUBTITLE_2][questionTagIndex] ?? THANKYOU_SUBTITLE_3}
        </RoleText>
        <PressArea hitSlop={8} onPress={() => sheet.close('button')} style={styles.done}>
          <RoleText kind="button" tone="accent">
            {DONE}
          </RoleText>
        </PressArea>
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 12, paddingTop: 16, paddingBottom: 24, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  done: { paddingVertical: 8, paddingHorizontal: 24 },
});
