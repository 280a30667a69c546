import { useRef, type ReactNode } from 'react';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PlanSheet, type PlanSheetHandle } from './PlanSheet';
import { TpFloatingBuyBar } from './TpFloatingBuyBar';

interface PlanDetailModalProps {
  visible?: boolean;
  onClose?: () => void;
  /** Without the button that buys the plan. */
  hidePlanBtn?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Tells more of a plan, and sells it. */
export const PlanDetailModal = ({
  visible = false,
  onClose = EMPTY_STATE.METHOD,
  hidePlanBtn = false,
  testID,
  children,
}: PlanDetailModalProps) => {
  const sheet = useRef<PlanSheetHandle>(null);
  return (
    <PlanSheet
      ref={sheet}
      footer={
        hidePlanBtn ? undefined : (
          <TpFloatingBuyBar disableFloating onCloseModal={(whenGone) => sheet.current?.close(whenGone)} />
        )
      }
      onClose={onClose}
      testID={testID}
      visible={visible}
    >
      {children}
    </PlanSheet>
  );
};
