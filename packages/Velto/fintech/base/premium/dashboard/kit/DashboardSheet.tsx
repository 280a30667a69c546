/*
 * Turns the `show` and `close` of a modal's handle into the state of a `PlanSheet`, and draws the
 * given content in it. `show` stores the arguments and raises a count that serves as the content's
 * key, so each opening mounts it anew.
 */
import { useImperativeHandle, useRef, useState, type ComponentType } from 'react';
import { PlanSheet, type PlanSheetHandle } from '../../kit/PlanSheet';
import type { DashboardModalArgs, DashboardModalId, DashboardModalProps } from '../dashboardModals';

export interface DashboardSheetContentProps<Id extends DashboardModalId> {
  /**
   * Partial, because they are an empty object until the first `show`.
   */
  args: Partial<DashboardModalArgs[Id]>;
  /** Closes the sheet. What follows it, as another modal or a route, begins in `whenGone`. */
  close: (whenGone?: () => void) => void;
}

interface DashboardSheetProps<Id extends DashboardModalId> extends DashboardModalProps {
  id: Id;
  content: ComponentType<DashboardSheetContentProps<Id>>;
}

/** The sheet that each modal of the dashboard lies in. Its content starts afresh with each opening. */
export const DashboardSheet = <Id extends DashboardModalId>({
  ref,
  id,
  onClose,
  content: Content,
}: DashboardSheetProps<Id>) => {
  const [opening, setOpening] = useState({ count: 0, isVisible: false, args: {} });
  const sheet = useRef<PlanSheetHandle>(null);
  // Tells the two ways of closing apart. A ref, as `onClose` has to read the newest value without
  // another render.
  const isSilent = useRef(false);

  useImperativeHandle(
    ref,
    () => ({
      show: (args) => {
        isSilent.current = false;
        setOpening(({ count }) => ({ count: count + 1, isVisible: true, args }));
      },
      close: (whenGone) => {
        // Set before the sheet closes, since its `onClose` reads it. The content's own `close`
        // leaves it alone, so `onClose` is called then.
        isSilent.current = true;
        sheet.current?.close(whenGone);
      },
    }),
    [],
  );

  return (
    <PlanSheet
      ref={sheet}
      onClose={() => {
        // Keeps `args` and `count`, so the content isn't emptied or remounted by the closing.
        setOpening((last) => ({ ...last, isVisible: false }));
        if (!isSilent.current) onClose?.();
      }}
      testID={id}
      visible={opening.isVisible}
    >
      <Content key={opening.count} args={opening.args} close={(whenGone) => sheet.current?.close(whenGone)} />
    </PlanSheet>
  );
};
