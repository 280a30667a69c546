/*
 * Joins the sheet queue to React: the queue decides which sheet is current and calls `setSheet`,
 * and this component draws it. The drawn sheet reports back through `mounted` and `closed`.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { overlays } from '../overlays';
import { createSheetQueue, type SheetOperations, type SheetRecord } from './createSheetQueue';
import { ManagedBottomSheet } from './ManagedBottomSheet';

const Operations = createContext<SheetOperations | undefined>(undefined);

/** Shows sheets over what it stands around, for whoever asks from there. */
export const BottomSheetManager = ({ children }: { children?: ReactNode }) => {
  const [sheet, setSheet] = useState<SheetRecord>();
  // Created once, so the context value stays the same while sheets come and go.
  const [queue] = useState(() => createSheetQueue(setSheet));
  useEffect(() => {
    const stopFollowing = overlays.subscribe(queue.hideAllBottomSheets);
    return () => {
      stopFollowing();
      queue.hideAllBottomSheets();
    };
  }, [queue]);
  // The key gives every sheet a fresh component. `onClose` follows the spread, so closing reaches
  // the queue first, which then calls the request's own `onClose`.
  return (
    <Operations value={queue}>
      {children}
      {sheet && (
        <ManagedBottomSheet
          key={sheet.id}
          {...sheet}
          ref={queue.mounted}
          onClose={() => queue.closed(sheet.id)}
        >
          {sheet.children}
        </ManagedBottomSheet>
      )}
    </Operations>
  );
};

export const useBottomSheet = (): SheetOperations => {
  const operations = use(Operations);
  if (!operations) throw new Error('useBottomSheet must be used within BottomSheetManager');
  return operations;
};
