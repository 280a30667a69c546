import {
  createModalBoxFunctions,
  type ModalBoxHandle,
  type ModalBoxOpening,
} from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { OwnerModalsHandler, SELLER_SUPPLY_MODALS } from './OwnerModalsHandler';

type Told = Readonly<Record<string, unknown>>;

export interface SellerModalOptions extends Omit<ModalBoxOpening, 'onModalClose'> {
  /** Once the box is gone: whether the user closed it, or else what `hideModal` was given. */
  onModalClose?: (byUser: boolean, told: Told) => void;
}

interface Closing {
  /** Begins what follows the box: a route, say. */
  whenGone?: () => void;
  [told: string]: unknown;
}

let box: ModalBoxHandle | undefined;
let told: Told = {};

const tellOfBox = (open: boolean): void =>
  OwnerModalsHandler.emit(SELLER_SUPPLY_MODALS.OWNER_MODAL_STATE, { open });

/** The shell mounts the one box; whatever takes it away leaves nothing behind. */
export const registerModalBox = (mounted: ModalBoxHandle | null): void => {
  if (box && !mounted) tellOfBox(false);
  box = mounted ?? undefined;
};

const functions = createModalBoxFunctions<ModalBoxOpening>(() => box);
export const { sealedModalBox, unsealedModalBox, setModalContainerStyles, isModalVisible } = functions;

/** Opens the seller app's one bottom panel, from anywhere. What it showed before gives way. */
export const showModal = ({ onModalClose, headerStyle, ...options }: SellerModalOptions): void => {
  if (!box) return;
  functions.showModal({
    ...options,
    headerStyle: [!options.showDarkTheme && { backgroundColor: COLORS.white }, headerStyle],
    onModalClose: (byUser) => {
      const given = byUser ? {} : told;
      told = {};
      tellOfBox(false);
      onModalClose?.(byUser, given);
    },
  });
  tellOfBox(true);
};

export const hideModal = ({ whenGone, ...given }: Closing = {}): void => {
  if (isModalVisible()) told = given;
  functions.hideModal(whenGone);
};

export const hideModalIfVisible = (): void => {
  if (isModalVisible()) hideModal();
};
