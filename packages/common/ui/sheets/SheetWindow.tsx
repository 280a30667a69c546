import { Modal } from 'react-native';
import { BackHandler } from './BackHandler';
import type { SheetStageProps } from './SheetStage';
import { SheetStage } from './SheetStage';
import type { Sheet } from './useSheet';

interface SheetWindowProps extends Omit<SheetStageProps, 'onEscape'> {
  sheet: Sheet;
}

/** A window of the sheet's own, over everything else. The back button closes it. */
export const SheetWindow = ({ sheet, children, ...stage }: SheetWindowProps) => {
  const goBack = (): void => sheet.close('back');
  return (
    <Modal statusBarTranslucent transparent visible={sheet.phase !== 'closed'} onRequestClose={goBack}>
      <BackHandler onBackPress={goBack} />
      <SheetStage {...stage} onEscape={goBack}>
        {children}
      </SheetStage>
    </Modal>
  );
};
