import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a caller wants to show. */
export interface SheetRequest {
  children?: ReactNode;
  isModalVisible?: boolean;
  /** The content scrolls inside the sheet. */
  enableScrollUp?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /** The handle. */
  showDraggable?: boolean;
  isSwipeable?: boolean;
  isLandscape?: boolean;
  /** Once it has closed, whoever closed it. */
  onClose?: () => void;
}

export interface SheetRecord extends SheetRequest {
  id: string;
}

export interface ManagedSheetHandle {
  /** Slides it out, and then calls its `onClose`. */
  onCloseModal: () => void;
}

/** Lets the one sheet go before the next comes, in milliseconds. */
const PAUSE = 250;

/** Sheets that anybody asks for, shown one at a time and in their order. */
export const createSheetQueue = (draw: (sheet: SheetRecord | undefined) => void) => {
  let waiting: readonly SheetRecord[] = [];
  let current: SheetRecord | undefined;
  let view: ManagedSheetHandle | undefined;
  let newest = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const show = (sheet: SheetRecord | undefined): void => {
    current = sheet;
    draw(sheet);
  };
  const showNext = (): void => {
    if (current) return;
    const [next, ...others] = waiting;
    waiting = others;
    if (next) show(next);
  };

  const closed = (id: string): void => {
    const sheet = current;
    if (sheet?.id !== id) return;
    sheet.onClose?.();
    // It may have ordered otherwise.
    if (current !== sheet) return;
    show(undefined);
    if (waiting.length) pause = setTimeout(showNext, PAUSE);
  };

  return {
    /** Answers with the sheet's id. Those of later sheets are always higher. */
    showBottomSheet: (request?: SheetRequest): string => {
      newest = Math.max(Date.now(), newest + 1);
      const id = String(newest);
      if (request) waiting = [...waiting, { id, ...request }];
      showNext();
      return id;
    },

    /** Without an id it's the one on screen. */
    hideBottomSheet: (id?: string): void => {
      if (id && id !== current?.id) waiting = waiting.filter((sheet) => sheet.id !== id);
      else if (view) view.onCloseModal();
      // It was asked for just now, and isn't drawn yet.
      else if (current) closed(current.id);
    },

    /** At once, and without telling anybody. */
    hideAllBottomSheets: (): void => {
      clearTimeout(pause);
      waiting = [];
      show(undefined);
    },

    updatePropsForSheet: (id: string, props: SheetRequest): void => {
      if (id === current?.id) show({ ...current, ...props });
      else waiting = waiting.map((sheet) => (sheet.id === id ? { ...sheet, ...props } : sheet));
    },

    /** To be called when a sheet has slid out. */
    closed,
    /** Takes the view of the sheet on screen. */
    mounted: (handle: ManagedSheetHandle | null): void => {
      view = handle ?? undefined;
    },
  };
};

export type SheetOperations = Omit<ReturnType<typeof createSheetQueue>, 'closed' | 'mounted'>;
