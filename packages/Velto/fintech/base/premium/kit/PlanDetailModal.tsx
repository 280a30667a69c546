import { useRef, type ComponentType, type ReactNode } from 'react';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PlanSheet, type PlanSheetHandle } from './PlanSheet';
import { TpFloatingBuyBar } from './TpFloatingBuyBar';

interface PlanDetailModalProps {
  visible?: boolean;
  onClose?: () => void;
  /** Without the button that buys the plan. */
  hidePlanBtn?: boolean;
  /** In the place of that button. What follows the sheet begins once it is closed. */
  Button?: ComponentType<{ onCloseModal: (whenGone: () => void) => void }>;
  testID?: string;
  children: ReactNode;
}

/** Tells more of a plan, and sells it. */
export const PlanDetailModal = ({
  visible = false,
  onClose = EMPTY_STATE.METHOD,
  hidePlanBtn = false,
  Button,
  testID,
  children,
}: PlanDetailModalProps) => {
  const sheet = useRef<PlanSheetHandle>(null);
  const close = (whenGone?: () => void): void => sheet.current?.close(whenGone);
  const renderFooter = () => {
    if (Button) return <Button onCloseModal={close} />;
    return hidePlanBtn ? undefined : <TpFloatingBuyBar disableFloating onCloseModal={close} />;
  };
  return (
    <PlanSheet ref={sheet} footer={renderFooter()} onClose={onClose} testID={testID} visible={visible}>
      {children}
    </PlanSheet>
  );
};
