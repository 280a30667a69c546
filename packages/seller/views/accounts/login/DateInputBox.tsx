/*
 * A field that looks like a text box but opens a calendar when pressed. The date belongs to the
 * parent: a pick goes out through `onChange` and comes back as `value`, while the box itself
 * remembers just whether to show the error. That error appears when the parent asks for a check
 * through the ref, and goes with the next pick.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatDate } from '../../shared/sellerDates';

export interface DateInputHandle {
  /**
   * Besides answering, it turns the error on or off, so a call changes what the user sees.
   */
  checkValidation: () => boolean;
}

interface DateInputBoxProps {
  ref?: Ref<DateInputHandle>;
  label: string;
  errorText: string;
  value?: Date;
  onChange: (date: Date) => void;
  editable: boolean;
  testID: string;
}

const { danger } = ROLES.light;

/** A day that has passed, in a box like those of the login’s other fields. */
export const DateInputBox = ({
  ref,
  label,
  errorText,
  value,
  onChange,
  editable,
  testID,
}: DateInputBoxProps) => {
  const picker = useRef<DatePickerHandle>(null);
  const [isWrong, setWrong] = useState(false);
  // Kept from the first render: a box left open past midnight still ends its calendar on the day
  // it was mounted.
  const [today] = useState(() => new Date());
  // Without a dependency list the handle is made anew after each render, so the check sees the
  // current `value`. An empty list would leave it judging the first one.
  useImperativeHandle(ref, () => ({
    checkValidation: () => {
      setWrong(!value);
      return Boolean(value);
    },
  }));
  return (
    <View>
      <PressArea
        accessibilityHint="Opens a calendar"
        accessibilityLabel={label}
        disabled={!editable}
        onPress={() => {
          Keyboard.dismiss();
          picker.current?.show(value);
        }}
        style={[styles.box, { borderColor: isWrong ? danger : COLORS.whiteGrey }]}
        testID={testID}
      >
        <RoleText style={[styles.text, !value && styles.placeholder]}>
          {value ? formatDate(value, false, true) : label}
        </RoleText>
      </PressArea>
      {isWrong && (
        <RoleText kind="note" role="alert" style={{ color: danger }}>
          {errorText}
        </RoleText>
      )}
      <DatePickerModal
        ref={picker}
        maximumDate={today}
        onDateSelect={(date) => {
          setWrong(false);
          onChange(date);
        }}
        resourceId={`${testID}Picker`}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 50, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 4 },
  text: { fontSize: 16 },
  placeholder: { color: COLORS.black30 },
});
