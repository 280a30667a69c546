/*
 * Edits the note on one lead. What is typed goes to the store as a draft at each change and does
 * not live in this component, so it is still there when the editor is opened again. Saving
 * dispatches the trimmed text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { TextBox } from '@tavreno/common/ui/fields/TextBox';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { keepNoteDraft } from '../../leadActions';
import { submitNotesData } from '../marks/leadMarkActions';
import { useWhileThere } from './useWhileThere';

interface LeadNotesEditorProps {
  isKeyboardOpended: boolean;
  leadId: string;
  notes: string;
  isNotesApplied: boolean;
  onClose: () => void;
}

/** What was said with a lead. An empty text takes an older one back. */
export const LeadNotesEditor = ({
  isKeyboardOpended,
  leadId,
  notes,
  isNotesApplied,
  onClose,
}: LeadNotesEditorProps) => {
  const dispatch = useSellerDispatch();
  const whileThere = useWhileThere();
  // With ?? an emptied draft still counts as typed; with || the saved note would jump back as soon
  // as the box is cleared.
  const text = useSellerSelector(({ leads }) => leads.noteDrafts[leadId]) ?? notes;
  const [isBusy, setBusy] = useState(false);
  const note = text.trim();
  const save = (): void => {
    setBusy(true);
    dispatch(
      submitNotesData({ leadId, note, onSuccess: whileThere(onClose), onEnded: () => setBusy(false) }),
    );
  };
  // Saving is off while the trimmed text equals the saved note, or is empty with no note to take
  // back. Text typed back to the saved note drops the draft, by sending undefined.
  return (
    <View style={styles.content}>
      <TextBox
        height={isKeyboardOpended ? 100 : 180}
        label="What was said"
        onChangeText={(typed) =>
          void dispatch(keepNoteDraft({ leadId, text: typed === notes ? undefined : typed }))
        }
        testID="leadNote"
        value={text}
      />
      <PrimaryButton
        disabled={note === notes || (!note && !isNotesApplied)}
        isBusy={isBusy}
        onPress={save}
        testID="saveNote"
        title="Save"
      />
    </View>
  );
};

const styles = StyleSheet.create({ content: { rowGap: 16 } });
