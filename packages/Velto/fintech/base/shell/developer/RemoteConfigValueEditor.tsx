/*
 * Shows a form for one setting and gives the result back as text. A boolean gets two buttons that
 * submit at once; anything else gets a field whose text is checked on each render, and its button
 * submits only when that check found no mistake. Converting the text to the setting's kind is left
 * to the owner of setValue.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { GenericTextInput } from '@tavreno/common/ui/fields/GenericTextInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { convertToValueType, mistakeIn } from './configValues';

export interface RemoteConfigValueEditorProps {
  rcKey: string;
  rcValue: unknown;
  /**
   * Gets raw text, even for a number or a boolean.
   */
  setValue: (key: string, value: string) => void;
}

/** Takes another value for a setting. */
export const RemoteConfigValueEditor = ({ rcKey, rcValue, setValue }: RemoteConfigValueEditorProps) => {
  const field = useRef<FieldControl>(null);
  // Strings are edited without quotes, other values as JSON; an undefined value starts as an empty
  // field.
  const [text, setText] = useState(typeof rcValue === 'string' ? rcValue : (JSON.stringify(rcValue) ?? ''));
  // Compared with the value the editor was given: over 5, "five" is a mistake and "6" isn't; over
  // the text {"a":1}, the cut-off {"a": is one.
  const mistake = mistakeIn(text, rcValue);

  const submit = (value: string): void => {
    setValue(rcKey, value);
    hideModal();
  };

  // convertToValueType also turns the texts "true" and "false" into booleans, so a setting kept as
  // such a text gets the buttons too.
  return (
    <View style={styles.panel} testID="configEditor">
      <RoleText kind="heading">Change Experiment Value</RoleText>
      <RoleText kind="note" tone="quiet">
        {rcKey}
      </RoleText>
      {typeof convertToValueType(rcValue) === 'boolean' ? (
        <View style={styles.words}>
          {['true', 'false'].map((word) => (
            <View key={word} style={styles.word}>
              <PrimaryButton
                onPress={() => submit(word)}
                testID={`configEditor_${word}`}
                title={word.toUpperCase()}
              />
            </View>
          ))}
        </View>
      ) : (
        <>
          <GenericTextInput
            ref={field}
            autoCapitalize="none"
            errorText={mistake}
            onChangeText={setText}
            placeholder="Enter custom experiment value"
            resourceId="configEditor_field"
            value={text}
          />
          <PrimaryButton
            onPress={() => (mistake ? field.current?.showError(mistake) : submit(text))}
            testID="configEditor_submit"
            title="SUBMIT"
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    rowGap: 16,
    padding: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ROLES.light.card,
  },
  words: { flexDirection: 'row', columnGap: 12 },
  word: { flex: 1 },
});
