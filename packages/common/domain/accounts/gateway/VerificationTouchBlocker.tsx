import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { leadingDebounce } from '../../../shared/utilities/debounce';
import { PressArea } from '../../../ui/buttons/PressArea';
import { ModalWindow } from '../../../ui/sheets/ModalWindow';
import { showNewToast } from '../../../ui/toasts/toastActions';

export interface TouchBlockerHandle {
  showOverlay: () => void;
  hideOverlay: () => void;
}

interface VerificationTouchBlockerProps {
  ref?: Ref<TouchBlockerHandle>;
  /** Swallows presses without a word. */
  touchDisabled?: boolean;
}

const SILENCE = 5000;

/** Lies over everything while a number is verified. */
export const VerificationTouchBlocker = ({ ref, touchDisabled = false }: VerificationTouchBlockerProps) => {
  const dispatch = useDispatch();
  const [isVisible, setVisible] = useState(false);
  const ask = (): void => {
    dispatch(showNewToast('Please wait, verification in progress...'));
  };
  const [askAtTimes] = useState(() => leadingDebounce(SILENCE, ask));
  useImperativeHandle(ref, () => ({
    showOverlay: () => setVisible(true),
    hideOverlay: () => setVisible(false),
  }));

  if (!isVisible) return <View />;
  return (
    <ModalWindow onClose={ask} transparent>
      <PressArea
        accessibilityLabel="Verification in progress"
        activeOpacity={1}
        disabled={touchDisabled}
        onPress={askAtTimes}
        style={styles.cover}
        testID="touchBlocker"
      />
    </ModalWindow>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 999 } });
