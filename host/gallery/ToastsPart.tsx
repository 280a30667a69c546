import { useSelector } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import type { ToastPayload } from '@tavreno/common/ui/toasts/toastActions';
import {
  TOAST_POSITIONS,
  hideToastComponent,
  showNewAdvancedToast,
} from '@tavreno/common/ui/toasts/toastActions';
import type { ToastState } from '@tavreno/common/ui/toasts/toastV1';
import { ToastView } from '@tavreno/common/ui/toasts/ToastView';
import { Example, Examples } from './Examples';
import { galleryStore } from './galleryStore';

const LONG = 'We could not reach your bank. Nothing was taken from your account, so please try again.';

const TOASTS: Record<string, ToastPayload> = {
  "The phone's own": { message: 'Saved' },
  'Inside the app': { message: 'Saved', showCustomToast: true },
  'At the top': { message: 'Saved', position: TOAST_POSITIONS.TOP, showCustomToast: true },
  'A long text': { message: LONG, longTimeToast: true, showCustomToast: true },
  'With a button': {
    message: 'Removed from your list',
    rightBtnText: 'Undo',
    showBtnAtRight: true,
    showCustomToast: true,
  },
  'A long text with a button': { message: LONG, showBtnAtRight: true, showCustomToast: true },
};

export const ToastsPart = () => {
  const toast = useSelector(({ toastV1 }: { toastV1: ToastState }) => toastV1);
  return (
    <View style={styles.page}>
      <Examples>
        <Example style={styles.list} title="Press to see one">
          {Object.entries(TOASTS).map(([title, payload]) => (
            <ActionButton
              key={title}
              buttonType="OUTLINE"
              onPress={() => galleryStore.dispatch(showNewAdvancedToast(payload))}
              title={title}
            />
          ))}
        </Example>
      </Examples>
      <ToastView onHide={() => galleryStore.dispatch(hideToastComponent())} toast={toast} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { marginHorizontal: 16, rowGap: 12 },
});
