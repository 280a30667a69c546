import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NetworkLoggerOverlay } from '@tavreno/common/frame/developer/NetworkLoggerOverlay';
import { CoachMarks } from '@tavreno/common/ui/coachMarks/CoachMarks';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import type { ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { hideToastComponent } from '@tavreno/common/ui/toasts/toastActions';
import { ToastView } from '@tavreno/common/ui/toasts/ToastView';
import { popModalRef, setModalRef } from '../shared/modalRefs';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { useStart } from './useStart';

const Toast = () => {
  const dispatch = useDispatch();
  const toast = useSuiteSelector(({ toastV1 }) => toastV1);
  return <ToastView onHide={() => dispatch(hideToastComponent())} toast={toast} />;
};

const registerModal = (box: ModalBoxHandle | null) => {
  setModalRef(box);
  return popModalRef;
};

/** Stands around the suite's screens: what starts with them, and what lies over them. */
export const SuiteShell = ({ children }: { children: ReactNode }) => {
  useStart();
  return (
    <>
      <View style={styles.screens}>
        <CoachMarks>{children}</CoachMarks>
        <Toast />
      </View>
      <ModalBox ref={registerModal} />
      <NetworkLoggerOverlay />
    </>
  );
};

const styles = StyleSheet.create({ screens: { flex: 1 } });
