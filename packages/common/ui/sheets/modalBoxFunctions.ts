import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getModalRef } from '../../frame/navigation/navigationRefs';

/** One that returns nothing counts as absent. */
export type RenderFunction = () => ReactNode;

export interface ModalBoxOptions {
  renderedComponent?: RenderFunction;
  /** Takes the drag handle's place. */
  headerComponent?: RenderFunction;
  /** Lies in the panel above the drag strip, and may reach out of it. */
  modalHeaderComponent?: RenderFunction;
  /** Lies over the backdrop, behind the panel. */
  backgroundTopComponent?: RenderFunction;
  hideModalOnTouchOutside?: boolean;
  /** Once the box is gone; true when the user closed it, not a caller. */
  onModalClose?: (byUser: boolean) => void;
  showDarkTheme?: boolean;
  showFullScreen?: boolean;
  customBackgroundStyles?: StyleProp<ViewStyle>;
  disableOutsideTouch?: boolean;
  /** `disableOutsideTouch` holds only until the box has risen. */
  disableOutsideTouchAfterAnimationComplete?: boolean;
  /** The panel never clips what it holds. */
  isHeaderOwerFlow?: boolean;
  /** A tab bar of the caller's own: told to hide, and to show again. */
  hideBottomTab?: (hide: boolean) => void;
  /** On Android, hides the host's tab bar while the box is open. */
  hideNativeTabBar?: boolean;
  panGestureHeaderStyles?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
}

export interface ModalBoxOpening extends ModalBoxOptions {
  /** On Android, lets the box reach under the system's bars. */
  disableSafeArea?: boolean;
}

export interface ModalBoxHandle {
  openModal: (options: ModalBoxOpening) => void;
  /** What follows the box begins in `whenGone`. */
  closeModal: (whenGone?: () => void) => void;
  sealedModalBox: (isSealed?: boolean) => void;
  unsealedModalBox: () => void;
  setModalContainerStyles: (styles: StyleProp<ViewStyle>) => void;
  isModalBoxOpen: () => boolean;
}

const frameBox = (): ModalBoxHandle | undefined => getModalRef() as ModalBoxHandle | undefined;

/**
 * A bundle's way to its one box, for screens, rows and callbacks. While no box is mounted nothing happens, but what
 * follows a closing one begins.
 */
export const createModalBoxFunctions = <Options extends ModalBoxOpening = ModalBoxOptions>(
  getBox: () => ModalBoxHandle | undefined = frameBox,
) => ({
  showModal: (options: Options): void => getBox()?.openModal(options),
  hideModal: (whenGone?: () => void): void => {
    const box = getBox();
    if (box) box.closeModal(whenGone);
    else whenGone?.();
  },
  /** A sealed box can't be dragged. */
  sealedModalBox: (isSealed?: boolean): void => getBox()?.sealedModalBox(isSealed),
  unsealedModalBox: (): void => getBox()?.unsealedModalBox(),
  setModalContainerStyles: (styles: StyleProp<ViewStyle>): void => getBox()?.setModalContainerStyles(styles),
  isModalVisible: (): boolean | undefined => getBox()?.isModalBoxOpen(),
});

export const {
  showModal,
  hideModal,
  sealedModalBox,
  unsealedModalBox,
  setModalContainerStyles,
  isModalVisible,
} = createModalBoxFunctions();
