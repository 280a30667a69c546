import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isAndroid } from '../../platform/platform';
import type { SheetFocus } from './sheetFocus';

type ReaderEvent = Parameters<typeof AccessibilityInfo.sendAccessibilityEvent>[1];

/** Takes a screen reader to a sheet in the page as soon as it opens. */
export const useSheetFocus = ({ view, isInPage }: SheetFocus): void => {
  useEffect(() => {
    // Android's reader looks for a place of its own where it hears of a window. The types don't know that event yet.
    const opened = (isAndroid() ? 'windowStateChange' : 'focus') as ReaderEvent;
    if (isInPage && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, opened);
  }, [isInPage, view]);
};
