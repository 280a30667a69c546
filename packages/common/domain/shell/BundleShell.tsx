import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkLoggerOverlay } from '../../frame/developer/NetworkLoggerOverlay';
import { CoachMarks } from '../../ui/coachMarks/CoachMarks';
import { ModalBox } from '../../ui/sheets/ModalBox';
import type { ModalBoxHandle } from '../../ui/sheets/modalBoxFunctions';
import { SheetGround } from '../../ui/sheets/SheetGround';
import { hideToastComponent } from '../../ui/toasts/toastActions';
import type { ToastState } from '../../ui/toasts/toastV1';
import { ToastView } from '../../ui/toasts/ToastView';
import { useStart } from './useStart';

const Toast = () => {
  const dispatch = useDispatch();
  const toast = useSelector(({ toastV1 }: { toastV1: ToastState }) => toastV1);
  return <ToastView onHide={() => dispatch(hideToastComponent())} toast={toast} />;
};

interface BundleShellProps {
  /** The bundle's one bottom panel, for `createModalBoxFunctions`. */
  modalBox: Ref<ModalBoxHandle>;
  /** What the bundle does once its first screen stands. */
  onStarted: () => void;
  /** What else lies over the screens, and over the panel. */
  over?: ReactNode;
  children: ReactNode;
}

/** Stands around a bundle's screens: what starts with them, and what lies over them. */
export const BundleShell = ({ modalBox, onStarted, over, children }: BundleShellProps) => {
  useStart(onStarted);
  return (
    <>
      <View style={styles.screens}>
        <CoachMarks>
          <SheetGround>{children}</SheetGround>
        </CoachMarks>
        <Toast />
      </View>
      <ModalBox ref={modalBox} />
      {over}
      <NetworkLoggerOverlay />
    </>
  );
};

const styles = StyleSheet.create({ screens: { flex: 1 } });
