import type { ReactNode } from 'react';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

const drawNothing = (): ReactNode => null;

/** How the sheet of paying rent looks and closes when nobody says otherwise. */
export const POC_DEFAULT_VALUES = {
  /** The sheet's height when `allowMaxHeight` is off. */
  fixedHeight: 0,
  /** As high as its content. */
  allowMaxHeight: true,
  closeOnPressOutside: true,
  closeOnAndroidBack: true,
  showHeader: true,
  backgroundColor: VELTO_COLORS.black2 as string,
  extraView: drawNothing,
  /** Without a header the finger still finds a strip to drag the sheet by. */
  forceHeaderHeightNotZero: true,
  useBottomInset: false,
  closeOnNavigate: true,
  /** Takes the presses of the back button while it is open. */
  runBackHandler: true,
  keyboardAware: true,
  /** The finger can drag it away. */
  enableGestureHandler: false,
};
export type PocModalLook = Omit<typeof POC_DEFAULT_VALUES, 'extraView'>;

/** What `showPocModal` takes, with what it takes by itself. Whatever else a caller passes is dropped. */
export const POC_MODAL_OPTIONS = {
  fixedHeight: POC_DEFAULT_VALUES.fixedHeight,
  allowMaxHeight: POC_DEFAULT_VALUES.allowMaxHeight,
  closeOnPressOutside: POC_DEFAULT_VALUES.closeOnPressOutside,
  closeOnAndroidBack: POC_DEFAULT_VALUES.closeOnAndroidBack,
  showHeader: POC_DEFAULT_VALUES.showHeader,
  backgroundColor: POC_DEFAULT_VALUES.backgroundColor,
  /** Lies behind all that the sheet holds. */
  extraView: POC_DEFAULT_VALUES.extraView,
  renderedComponent: drawNothing,
  /** Once the sheet is gone, whoever closed it. */
  onModalClose: EMPTY_STATE.METHOD as () => void,
  /** Stands between the header and the content. */
  customHeader: drawNothing,
  runBackHandler: POC_DEFAULT_VALUES.runBackHandler,
  enableGestureHandler: POC_DEFAULT_VALUES.enableGestureHandler,
};
export type PocModalOptions = typeof POC_MODAL_OPTIONS;
