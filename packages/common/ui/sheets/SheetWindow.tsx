/*
 * Ties a sheet's phase to a modal window and the stage in it, so that the back button and Escape
 * end in the same close.
 */
import { ModalWindow } from './ModalWindow';
import type { SheetStageProps } from './SheetStage';
import { SheetStage } from './SheetStage';
import type { SheetState } from './useSheet';

interface SheetWindowProps extends Omit<SheetStageProps, 'onEscape'> {
  sheet: SheetState;
}

/** A window of the sheet's own. */
export const SheetWindow = ({ sheet, children, ...stage }: SheetWindowProps) => {
  const goBack = (): void => sheet.close('back');
  // Still visible while 'closing', or the slide out would be cut off.
  return (
    <ModalWindow onClose={goBack} statusBarTranslucent transparent visible={sheet.phase !== 'closed'}>
      <SheetStage {...stage} onEscape={goBack}>
        {children}
      </SheetStage>
    </ModalWindow>
  );
};
