import { SCREEN_WIDTH } from '@tavreno/common/ui/theme/dimensions';

const COLUMNS = 4;

/** The width of a box when `columns` of them share the screen. */
export const getGridBoxWidth = (columns = COLUMNS, gap = 20, outerPadding = 48): number =>
  (SCREEN_WIDTH - outerPadding - (columns - 1) * gap) / columns;

export interface BlankCell {
  key: string;
  empty: true;
}

/** Copies of the items, with blank cells behind them until the last row is full. */
export const formatGridData = <Item extends object>(
  items: readonly Item[],
  columns = COLUMNS,
): (Item | BlankCell)[] => {
  const copies = JSON.parse(JSON.stringify(items)) as Item[];
  const rest = copies.length % columns;
  const blanks = Array.from({ length: rest && columns - rest }, (_, index): BlankCell => ({
    key: `blank-${rest + index}`,
    empty: true,
  }));
  return [...copies, ...blanks];
};

export const isBlank = (cell: object): cell is BlankCell => 'empty' in cell;

/** The cells row by row. */
export const rowsOf = <Cell>(cells: readonly Cell[], columns = COLUMNS): Cell[][] =>
  Array.from({ length: Math.ceil(cells.length / columns) }, (_, row) =>
    cells.slice(row * columns, (row + 1) * columns),
  );
