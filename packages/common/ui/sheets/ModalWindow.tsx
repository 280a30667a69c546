import type { ModalProps } from 'react-native';
import { Modal } from 'react-native';
import { WindowTop } from '../topLayer/TopLayer';
import { BackHandler } from './BackHandler';

interface ModalWindowProps extends Omit<ModalProps, 'onRequestClose'> {
  onClose: () => void;
}

/** A window over everything else. The back button closes it: a phone's modal hears it, a browser's has to be told. */
export const ModalWindow = ({ onClose, visible = true, children, ...rest }: ModalWindowProps) => (
  <Modal {...rest} onRequestClose={onClose} visible={visible}>
    {visible && <BackHandler onBackPress={onClose} />}
    {children}
    {visible && <WindowTop />}
  </Modal>
);
