/*
 * Draws one setting as a row and links it to its editor. The row holds no state: a press opens
 * RemoteConfigValueEditor in a modal, and what is submitted there goes straight to updateRcValues,
 * whose owner stores it and hands a new rcValue back down. A long press copies the shown text and
 * leaves the setting as it is.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { copyText } from '@tavreno/common/platform/clipboard';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { showModal } from '../../shared/modalBox';
import { RemoteConfigValueEditor } from './RemoteConfigValueEditor';

interface RemoteConfigListItemProps {
  rcKey: string;
  rcValue: unknown;
  updateRcValues: (key: string, value: string) => void;
}

/** A setting with its value: a press changes it, a long one copies it. */
export const RemoteConfigListItem = ({ rcKey, rcValue, updateRcValues }: RemoteConfigListItemProps) => {
  const dispatch = useDispatch();
  const { card } = useRoles();
  // JSON.stringify gives undefined for an undefined value, hence the empty text. Strings keep
  // their quotes: the text 5 shows as "5" and the number as 5.
  const value = JSON.stringify(rcValue) ?? '';

  const edit = (): void =>
    showModal({
      hideModalOnTouchOutside: true,
      renderedComponent: () => (
        <RemoteConfigValueEditor rcKey={rcKey} rcValue={rcValue} setValue={updateRcValues} />
      ),
    });
  const copy = (): void => {
    if (copyText(value)) dispatch(showNewToast('Value is copy to clipboard'));
  };

  return (
    <PressArea
      // Two quick taps open one editor.
      debounceTime={500}
      onLongPress={copy}
      onPress={edit}
      style={[styles.row, { backgroundColor: card }]}
      testID={`config_${rcKey}`}
    >
      <RoleText>{rcKey}</RoleText>
      <RoleText kind="note" numberOfLines={6} tone="quiet">
        {value}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: { rowGap: 4, minHeight: 56, paddingHorizontal: 16, paddingVertical: 10 },
});
