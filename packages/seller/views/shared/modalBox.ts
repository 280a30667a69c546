import { createModalBoxFunctions, type ModalBoxHandle } from '@tavreno/common/ui/sheets/modalBoxFunctions';

let box: ModalBoxHandle | undefined;

/** The shell mounts the one box; whatever takes it away leaves nothing behind. */
export const registerModalBox = (mounted: ModalBoxHandle | null): void => {
  box = mounted ?? undefined;
};

/** The seller app's one bottom panel, for screens, rows and callbacks. */
export const {
  showModal,
  hideModal,
  sealedModalBox,
  unsealedModalBox,
  setModalContainerStyles,
  isModalVisible,
} = createModalBoxFunctions(() => box);
