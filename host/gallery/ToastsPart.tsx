/*
 * Offers a button for each kind of toast, and sends the pressed one through the gallery's own
 * store, whose epics take care of the toasts. The same buttons are drawn twice, on the page and
 * inside a bottom sheet, so that a toast can be called up while a sheet is open.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import type { BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { BottomModal } from '@tavreno/common/ui/sheets/BottomModal';
import type { ToastPayload } from '@tavreno/common/ui/toasts/toastActions';
import { TOAST_POSITIONS, showNewAdvancedToast } from '@tavreno/common/ui/toasts/toastActions';
import { Example, Examples } from './Examples';
import { galleryStore } from './galleryStore';

const LONG = 'We could not reach your bank. Nothing was taken from your account, so please try again.';

/**
 * A key is both the label of its button and its React key, and the buttons follow the order
 * written here. An entry without showCustomToast leaves that choice to the action.
 */
const TOASTS: Record<string, ToastPayload> = {
  "The phone's own": { message: 'Saved' },
  'Inside the app': { message: 'Saved', showCustomToast: true },
  'At the top': { message: 'Saved', position: TOAST_POSITIONS.TOP, showCustomToast: true },
  'A long text': { message: LONG, longTimeToast: true, showCustomToast: true },
  'With a button that shows the next': {
    message: 'Removed from your list',
    rightBtnText: 'Undo',
    showBtnAtRight: true,
    showCustomToast: true,
    // The function show is declared further down, which works because this arrow reads it only
    // when pressed, long after the module has loaded. Calling show while the table is being built
    // would throw.
    handlePressRightBtn: () => show({ message: 'It is back', showCustomToast: true }),
  },
  'A long text with a button': { message: LONG, showBtnAtRight: true, showCustomToast: true },
};

const show = (toast: ToastPayload): unknown => galleryStore.dispatch(showNewAdvancedToast(toast));

export const ToastsPart = () => {
  const modal = useRef<BottomModalHandle>(null);
  // A function and not an element, because the sheet takes its content as a function; the page
  // simply calls it for its own copy.
  const renderButtons = () => (
    <View style={[styles.list, styles.sheet]}>
      {Object.entries(TOASTS).map(([title, toast]) => (
        <ActionButton key={title} buttonType="OUTLINE" onPress={() => show(toast)} title={title} />
      ))}
    </View>
  );
  return (
    <View style={styles.page}>
      <Examples>
        <Example title="Press to see one">{renderButtons()}</Example>
        <Example style={styles.list} title="They lie over everything">
          <ActionButton onPress={() => modal.current?.openModal()} title="From a sheet" />
        </Example>
      </Examples>
      <BottomModal ref={modal} content={renderButtons} />
    </View>
  );
};

/**
 * The sheet style adds only vertical padding on top of list, for the copy in the bottom sheet.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { marginHorizontal: 16, rowGap: 12 },
  sheet: { paddingVertical: 24 },
});
