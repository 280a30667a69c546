/*
 * Draws the broker's description as a box of several lines, with an error and a count below. The
 * text and the verdict on it come from the form; the field itself remembers only whether it was
 * left once, which decides when a wrong text may be called wrong.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputBox } from '@tavreno/common/ui/fields/parts/InputBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { LONGEST_DESCRIPTION } from './personalProfile';
import { PROFILE_EDIT_TEXTS } from './PROFILE_EDIT_TEXTS';

interface DescriptionFieldProps {
  value: string;
  onChange: (description: string) => void;
  isBusy: boolean;
  /**
   * The form's verdict, which may accept a text that the plain rule would refuse, such as one that
   * was stored before.
   */
  isRight: boolean;
  /** Somebody has tried to save it. */
  isChecked: boolean;
}

const { DESC_ERROR_TEXT, DESCRIPTION, DESCRIPTION_HINT } = PROFILE_EDIT_TEXTS;

/** What brokers tell of themselves. It grows with its text. */
export const DescriptionField = ({ value, onChange, isBusy, isRight, isChecked }: DescriptionFieldProps) => {
  // Ties the box to its error text, so both must use the same id.
  const errorId = useId();
  const [isLeft, setLeft] = useState(false);
  // A wrong text is not marked during the first typing. It shows after the first blur or a tried
  // save, and goes as soon as isRight turns true.
  const isWrong = (isLeft || isChecked) && !isRight;
  const { danger, inset, quiet, text } = ROLES.light;
  // The count appears with the first character, and maxLength keeps it from passing the limit by
  // typing.
  return (
    <View style={styles.field}>
      <RoleText kind="note" tone="quiet">
        {DESCRIPTION}
      </RoleText>
      <InputBox
        editable={!isBusy}
        error={isWrong ? DESC_ERROR_TEXT : undefined}
        errorId={errorId}
        maxLength={LONGEST_DESCRIPTION}
        multiline
        name={DESCRIPTION}
        onBlur={() => setLeft(true)}
        onChangeText={onChange}
        placeholder={DESCRIPTION_HINT}
        placeholderTextColor={quiet}
        style={[styles.box, { color: text, backgroundColor: inset, borderColor: isWrong ? danger : inset }]}
        testID="profileDescription"
        value={value}
      />
      {isWrong && (
        <RoleText accessibilityLiveRegion="polite" id={errorId} kind="note" tone="danger">
          {DESC_ERROR_TEXT}
        </RoleText>
      )}
      {value !== '' && (
        <RoleText kind="note" style={styles.count} tone="quiet">
          {`${value.length} / ${LONGEST_DESCRIPTION}`}
        </RoleText>
      )}
    </View>
  );
};

/**
 * The box has a least height and no fixed one, which lets it grow. Android would centre the text
 * vertically without textAlignVertical.
 */
const styles = StyleSheet.create({
  field: { rowGap: 6 },
  box: {
    ...TEXT_STYLES.body,
    fontSize: 14,
    minHeight: 96,
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    textAlignVertical: 'top',
  },
  count: { textAlign: 'right' },
});
