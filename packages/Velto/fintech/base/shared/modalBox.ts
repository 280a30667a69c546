import { createModalBoxFunctions } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { getModalRef } from './modalRefs';

/** The suite's one bottom panel, for screens, rows and callbacks. */
export const {
  showModal,
  hideModal,
  sealedModalBox,
  unsealedModalBox,
  setModalContainerStyles,
  isModalVisible,
} = createModalBoxFunctions(getModalRef);
