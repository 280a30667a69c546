import { useEffect, useId, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Modal } from 'react-native';
import { PressWindow } from '../buttons/usePressCheck';
import { WindowTop } from '../topLayer/TopLayer';
import { BackHandler } from './BackHandler';
import { enterCover } from './openSheets';
import { OwnWindow } from './OwnWindow';

interface ModalWindowProps extends Omit<ModalProps, 'onRequestClose'> {
  onClose: () => void;
}

/** A window over everything else. The back button closes it: a phone's modal hears it, a browser's has to be told. */
export const ModalWindow = ({ onClose, visible = true, children, ...rest }: ModalWindowProps) => {
  // Most windows are never opened, so a page with many doesn't pay for them.
  const [wasOpened, setOpened] = useState(visible);
  const name = useId();
  if (visible && !wasOpened) setOpened(true);
  useEffect(() => (visible ? enterCover() : undefined), [visible]);
  if (!wasOpened) return null;
  return (
    <Modal {...rest} onRequestClose={onClose} visible={visible}>
      <PressWindow value={name}>
        {visible && <BackHandler onBackPress={onClose} />}
        <OwnWindow value>{children}</OwnWindow>
        {visible && <WindowTop />}
      </PressWindow>
    </Modal>
  );
};
