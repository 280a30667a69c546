/** Those on screen, in the order in which they opened. */
const open: object[] = [];

/** Answers with how to tell that the sheet has gone. */
export const enterSheet = (sheet: object): (() => void) => {
  open.push(sheet);
  return () => void open.splice(open.indexOf(sheet), 1);
};

export const isTopSheet = (sheet: object): boolean => open.at(-1) === sheet;

export const isSheetOpen = (): boolean => open.length > 0;
