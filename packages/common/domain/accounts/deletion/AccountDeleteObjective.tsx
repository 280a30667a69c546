/*
 * Lets a person type why they leave, and holds the button back until the text is long enough. The
 * typed text is the only state. The trimmed reason, the count of missing characters and the state
 * of the button are worked out from it on each render, so they can't drift apart.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SECTIONS_HEADER } from '../../../shared/strings/SECTIONS_HEADER';
import { InputBox } from '../../../ui/fields/parts/InputBox';
import { Screen } from '../../../ui/screens/Screen';
import { RoleText } from '../../../ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '../../../ui/theme/roles';
import { DeletionButtons } from './DeletionButtons';
import { PageHeading } from './PageHeading';

interface AccountDeleteObjectiveProps {
  dark?: boolean;
  /**
   * Gets the trimmed reason, not the raw text of the field.
   */
  onReason: (reason: string) => void;
  onBackToProfile: () => void;
}

/** So much has to be told, in characters. */
const SHORTEST = 20;

/** Takes a reason in somebody's own words. */
export const AccountDeleteObjective = ({
  dark = false,
  onReason,
  onBackToProfile,
}: AccountDeleteObjectiveProps) => {
  const [text, setText] = useState('');
  // Only the copy is trimmed. The field keeps the raw text, so a space typed between two words
  // isn't taken away.
  const reason = text.trim();
  // 'Too expensive' has 13 characters, so 7 are missing: the note says so and the button is off.
  // At 20 the count is 0, the note goes and the button works. Spaces at either end don't help.
  const missing = SHORTEST - reason.length;
  const roles = ROLES[dark ? 'dark' : 'light'];
  return (
    <Screen
      contentStyle={styles.content}
      dark={dark}
      footer={
        <DeletionButtons
          disabled={missing > 0}
          onBackToProfile={onBackToProfile}
          onDelete={() => onReason(reason)}
        />
      }
      testID="deleteObjective"
    >
      <PageHeading data={SECTIONS_HEADER.DELETE_USER_ACCOUNT.DELETE_ACCOUNT_REASON_DETAIL} />
      <InputBox
        autoFocus
        errorId=""
        multiline
        name="Your reason"
        onChangeText={setText}
        placeholder="Tell us in a sentence or two"
        placeholderTextColor={roles.quiet}
        style={[styles.input, { color: roles.text, borderColor: roles.line }]}
        testID="deleteObjectiveField"
        value={text}
      />
      {missing > 0 && <RoleText kind="note" tone="quiet">{`${missing} Characters`}</RoleText>}
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, rowGap: 8 },
  input: {
    ...TEXT_STYLES.body,
    minHeight: 120,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    textAlignVertical: 'top',
  },
});
