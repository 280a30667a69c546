import { useEffect, useEffectEvent, useRef } from 'react';
import { useBottomSheet } from './BottomSheetManager';
import type { SheetRequest } from './createSheetQueue';

/** Shows what it is given as a bottom sheet, for as long as its owner wants it. It draws nothing in its own place. */
export const BottomSheetHost = ({ isModalVisible = false, ...sheet }: SheetRequest) => {
  const { showBottomSheet, hideBottomSheet, updatePropsForSheet } = useBottomSheet();
  const shown = useRef<string>(undefined);
  const show = useEffectEvent(() => showBottomSheet({ ...sheet, isModalVisible }));
  useEffect(() => {
    if (!isModalVisible) return undefined;
    const id = show();
    shown.current = id;
    return () => {
      shown.current = undefined;
      hideBottomSheet(id);
    };
  }, [isModalVisible, hideBottomSheet]);
  useEffect(() => {
    if (shown.current) updatePropsForSheet(shown.current, sheet);
  });
  return null;
};
