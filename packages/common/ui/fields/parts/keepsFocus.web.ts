const isInput = (target: EventTarget): boolean =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A browser would take the focus from the input before it hears of the click, and what was pressed would be gone. */
export const keepsFocus = {
  onMouseDown: (event: MouseEvent): void => {
    if (event.target && !isInput(event.target)) event.preventDefault();
  },
};
