import { useEffect, useEffectEvent, useState } from 'react';
import { isTopSheet } from './openSheets';
import type { SheetFocus } from './sheetFocus';

const HEADINGS = 'h1, h2, h3, h4, h5, h6, [role=heading]';
const OUT_OF_REACH = '[aria-hidden=true], [inert]';

/** What a browser lets the arrow keys scroll. */
const isScroller = (element: HTMLElement): boolean =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const controlsIn = (stage: HTMLElement): HTMLElement[] => {
  const inReach = [...stage.querySelectorAll<HTMLElement>('*')].filter(
    (element) =>
      !element.matches(':disabled') &&
      !element.closest(OUT_OF_REACH) &&
      element.checkVisibility({ visibilityProperty: true }),
  );
  const controls = inReach.filter(({ tabIndex }) => tabIndex >= 0);
  // One that holds a control scrolls along with it.
  return inReach.filter(
    (element) =>
      controls.includes(element) ||
      (isScroller(element) && !controls.some((control) => element.contains(control))),
  );
};

/** Its first heading, or where it has none its first words. */
const nameOf = (stage: HTMLElement): string => {
  const title =
    stage.querySelector(HEADINGS) ?? document.createTreeWalker(stage, NodeFilter.SHOW_TEXT).nextNode();
  return title?.textContent?.trim() ?? '';
};

/** Keeps the name of the dialog, for what it shows may come late, and may change. */
const keepName = (stage: HTMLElement, dialog: Element): (() => void) => {
  const name = (): void => {
    if (dialog.ariaLabel !== nameOf(stage)) dialog.ariaLabel = nameOf(stage);
  };
  name();
  const observer = new MutationObserver(name);
  observer.observe(stage, { childList: true, subtree: true, characterData: true });
  return () => observer.disconnect();
};

/** From the last control the way leads to the first, and back. */
const moveRound = (event: KeyboardEvent, stage: HTMLElement): void => {
  const controls = controlsIn(stage);
  const [from, to] = event.shiftKey ? [controls[0], controls.at(-1)] : [controls.at(-1), controls[0]];
  const active = document.activeElement;
  const isInside = active !== stage && stage.contains(active);
  if (isInside && active !== from) return;
  event.preventDefault();
  (to ?? stage).focus();
};

/**
 * A sheet in the page takes the keyboard's focus, keeps it, closes on Escape, and gives the focus back. It is named by its
 * heading, as is the window of one that has its own.
 */
export const useSheetFocus = ({ view, isInPage, onEscape }: SheetFocus): void => {
  // Before a field in the sheet takes the focus.
  const [opener] = useState(() => document.activeElement);
  const escape = useEffectEvent(() => onEscape?.());

  useEffect(() => {
    const stage = view.current as unknown as HTMLElement;
    const dialog = isInPage ? stage : stage.parentElement?.closest('[aria-modal]');
    return dialog ? keepName(stage, dialog) : undefined;
  }, [view, isInPage]);

  useEffect(() => {
    if (!isInPage) return undefined;
    const stage = view.current as unknown as HTMLElement;
    if (!stage.contains(document.activeElement)) stage.focus({ preventScroll: true });

    /** The page has the focus when what had it is gone. */
    const isMeant = (): boolean =>
      stage.contains(document.activeElement) ||
      (document.activeElement === document.body && isTopSheet(stage) && !stage.closest(OUT_OF_REACH));
    const onKey = (event: KeyboardEvent): void => {
      if (event.key === 'Tab' && isMeant()) moveRound(event, stage);
    };
    // As windows do: else the same press would close one beneath, too.
    const onKeyUp = (event: KeyboardEvent): void => {
      if (event.key !== 'Escape' || !isMeant()) return;
      event.stopPropagation();
      escape();
    };
    document.addEventListener('keydown', onKey, true);
    document.addEventListener('keyup', onKeyUp, true);
    return () => {
      document.removeEventListener('keydown', onKey, true);
      document.removeEventListener('keyup', onKeyUp, true);
      // Whoever has taken it meanwhile keeps it.
      const isLost = document.activeElement === document.body || stage.contains(document.activeElement);
      if (isLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [view, isInPage, opener]);
};
