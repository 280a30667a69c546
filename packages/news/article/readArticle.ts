import { ElementType, parseDocument } from 'htmlparser2';
import { canOpenInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { toFullAddress } from '../content/articleLinks';

interface SpanStyle {
  bold?: boolean;
  italic?: boolean;
  underlined?: boolean;
  struck?: boolean;
  href?: string;
}

export interface Span extends SpanStyle {
  text: string;
}

export interface Cell {
  isHead: boolean;
  /** The first of the columns that it lies in, and how many they are. */
  column: number;
  columns: number;
  spans: readonly Span[];
}

interface Size {
  width: number;
  height: number;
}

export type Block =
  | { kind: 'paragraph'; spans: readonly Span[] }
  | { kind: 'heading'; isMinor: boolean; spans: readonly Span[] }
  /** Lines and blanks as they were written. */
  | { kind: 'preformatted'; spans: readonly Span[] }
  /** `first` is the number of its first item. Without it the items have no numbers. */
  | { kind: 'list'; first?: number; items: readonly (readonly Block[])[] }
  | { kind: 'quote'; blocks: readonly Block[] }
  /** `size` is there when the article tells it, `href` when the picture is a link. */
  | { kind: 'picture'; uri: string; alt: string; size?: Size; href?: string; caption: readonly Span[] }
  | { kind: 'table'; rows: readonly (readonly Cell[])[] }
  /** A page within the page, such as a film. */
  | { kind: 'frame'; url: string; title: string }
  | { kind: 'line' };

type Node = ReturnType<typeof parseDocument>['children'][number];
type Tag = Extract<Node, { attribs: object }>;

const STYLES = new Map<string, SpanStyle>([
  ['b', { bold: true }],
  ['strong', { bold: true }],
  ['i', { italic: true }],
  ['em', { italic: true }],
  ['cite', { italic: true }],
  ['u', { underlined: true }],
  ['s', { struck: true }],
  ['del', { struck: true }],
]);

/** They hold nothing to read. */
const UNREAD = new Set([
  'noscript',
  'template',
  'form',
  'button',
  'select',
  'svg',
  'object',
  'video',
  'audio',
]);

const ENDS_PARAGRAPH = new Set(
  'address article aside dd details div dl dt figure footer header li main p section summary'.split(' '),
);

// Scripts and styles are no tags to the parser, but kinds of their own.
const isTag = (node: Node): node is Tag => node.type === ElementType.Tag;

/** Blanks count once, and not at all at the edges of a paragraph. Preformatted text loses only its empty edges. */
const tidied = (spans: readonly Span[], isPreformatted: boolean): Span[] => {
  const kept: Span[] = [];
  for (const span of spans) {
    const before = kept.at(-1)?.text;
    let { text } = span;
    if (before === undefined) text = isPreformatted ? text.replace(/^\s*\n/, '') : text.trimStart();
    else if (!isPreformatted && /\s$/.test(before)) text = text.replace(/^ +/, '');
    if (text) kept.push({ ...span, text });
  }
  for (let last = kept.pop(); last; last = kept.pop()) {
    const text = last.text.trimEnd();
    if (text) return [...kept, { ...last, text }];
  }
  return kept;
};

/** Where a list can't be drawn, what belongs to an entry begins further in. */
const INDENT = '\u2003';

const linesOf = (block: Block): readonly (readonly Span[])[] => {
  if ('spans' in block) return [block.spans];
  if (block.kind === 'quote') return block.blocks.flatMap(linesOf);
  if (block.kind === 'picture') return block.alt ? [[{ text: block.alt }]] : [];
  if (block.kind !== 'list') return [];
  const { first, items } = block;
  return items.flatMap((item, index) => {
    const marker = first === undefined ? '• ' : `${first + index}. `;
    return item.flatMap(linesOf).map((line, number) => [{ text: number ? INDENT : marker }, ...line]);
  });
};

/** The running text of blocks, for places that hold nothing else. */
const spansOf = (blocks: readonly Block[]): Span[] =>
  blocks.flatMap(linesOf).flatMap((line, index) => (index ? [{ text: '\n' }, ...line] : line));

const list = ({ children }: Tag, takeRoom: TakeRoom, first?: number): Block | undefined => {
  const items: Block[][] = [];
  for (const child of children.filter(isTag)) {
    const blocks = blocksOf([child], takeRoom);
    const itemBefore = items.at(-1);
    // Many editors write a list within a list beside the item that it belongs to.
    if (child.name !== 'li' && itemBefore) itemBefore.push(...blocks);
    else if (blocks.length) items.push(blocks);
  }
  return items.length ? { kind: 'list', first, items } : undefined;
};

/** Rows may lie in a head, a body and a foot. */
const rowsIn = ({ children }: Tag): Tag[] =>
  children.filter(isTag).flatMap((tag) => (tag.name === 'tr' ? [tag] : rowsIn(tag)));

const MOST_COLUMNS = 20;
/** Longer tables would keep a phone busy for seconds. A cell takes as long as so many letters. */
const MOST_LETTERS = 100_000;
const CELL_LETTERS = 60;

const lettersOf = (row: readonly Cell[]): number =>
  row.flatMap(({ spans }) => spans).reduce((sum, { text }) => sum + text.length, row.length * CELL_LETTERS);

/** Takes the room that a table's next row needs. False when there isn't so much left. */
type TakeRoom = (row: readonly Cell[]) => boolean;

/** For all tables of an article together. */
const roomForTables = (): TakeRoom => {
  let lettersLeft = MOST_LETTERS;
  return (row) => {
    const letters = lettersOf(row);
    if (letters > lettersLeft) return false;
    lettersLeft -= letters;
    return true;
  };
};

const cellOf = ({ name, children, attribs: { colspan } }: Tag, column: number, takeRoom: TakeRoom): Cell => ({
  isHead: name === 'th',
  column,
  columns: Math.min(Math.max(Number(colspan) || 1, 1), MOST_COLUMNS),
  spans: spansOf(blocksOf(children, takeRoom)),
});

const table = (tag: Tag, takeRoom: TakeRoom): Block | undefined => {
  /** By column: the cells that reach into the next rows. They are repeated there. */
  const reaching = new Map<number, { cell: Cell; rows: number }>();
  const rows: Cell[][] = [];
  for (const { children } of rowsIn(tag)) {
    const row: Cell[] = [];
    let column = 0;
    const add = (cell: Cell, rowsLeft: number): void => {
      reaching.set(column, { cell, rows: rowsLeft });
      row.push(cell);
      column += cell.columns;
    };
    const addReaching = (): void => {
      for (let above = reaching.get(column); above && above.rows > 0; above = reaching.get(column))
        add(above.cell, above.rows - 1);
    };
    for (const cell of children.filter(isTag)) {
      addReaching();
      if (column >= MOST_COLUMNS) break;
      add(cellOf(cell, column, takeRoom), Number(cell.attribs.rowspan ?? 1) - 1);
    }
    addReaching();
    if (!takeRoom(row)) break;
    rows.push(row);
  }
  return rows.some((row) => row.length > 0) ? { kind: 'table', rows } : undefined;
};

const picture = ({ attribs: { src = '', alt = '', ...told } }: Tag): Block | undefined => {
  const uri = toFullAddress(src);
  const size = { width: Number(told.width), height: Number(told.height) };
  return isValidHttpUrl(uri)
    ? { kind: 'picture', uri, alt, size: size.width > 0 && size.height > 0 ? size : undefined, caption: [] }
    : undefined;
};

/** Tags that become one block. */
const BLOCKS = new Map<string, (tag: Tag, takeRoom: TakeRoom) => Block | undefined>([
  ['ul', (tag, takeRoom) => list(tag, takeRoom)],
  ['ol', (tag, takeRoom) => list(tag, takeRoom, Number(tag.attribs.start) || 1)],
  [
    'pre',
    ({ children }, takeRoom) => {
      const spans = spansOf(blocksOf(children, takeRoom, true));
      return spans.length ? { kind: 'preformatted', spans } : undefined;
    },
  ],
  ['blockquote', ({ children }, takeRoom) => ({ kind: 'quote', blocks: blocksOf(children, takeRoom) })],
  ['table', table],
  ['img', picture],
  ['hr', () => ({ kind: 'line' })],
  [
    'iframe',
    ({ attribs: { src = '', title = '' } }) => {
      const url = toFullAddress(src);
      return isValidHttpUrl(url) ? { kind: 'frame', url, title } : undefined;
    },
  ],
]);

/** A link that leads nowhere here, such as one within the page, is plain text. */
const linkOf = ({ attribs: { href = '' } }: Tag): SpanStyle => {
  const url = toFullAddress(href);
  return canOpenInBrowser(url) ? { href: url } : {};
};

const blocksOf = (nodes: readonly Node[], takeRoom: TakeRoom, isPreformatted = false): Block[] => {
  const blocks: Block[] = [];
  let running: Span[] = [];

  const endParagraph = (headingLevel = 0): void => {
    const spans = tidied(running, isPreformatted);
    running = [];
    if (!spans.length) return;
    blocks.push(
      headingLevel ? { kind: 'heading', isMinor: headingLevel > 2, spans } : { kind: 'paragraph', spans },
    );
  };

  const addCaption = (caption: readonly Block[]): void => {
    const last = blocks.at(-1);
    if (last?.kind === 'picture' && !last.caption.length)
      blocks.splice(-1, 1, { ...last, caption: spansOf(caption) });
    else blocks.push(...caption);
  };

  const readTag = (tag: Tag, style: SpanStyle): void => {
    const { name, children } = tag;
    const toBlock = BLOCKS.get(name);
    const headingLevel = Number(/^h([1-6])$/.exec(name)?.[1] ?? 0);
    if (UNREAD.has(name)) return;
    if (name === 'br') running.push({ text: '\n' });
    else if (toBlock) {
      const block = toBlock(tag, takeRoom);
      endParagraph();
      if (block) blocks.push(block.kind === 'picture' ? { ...block, href: style.href } : block);
    } else if (name === 'figcaption') {
      endParagraph();
      addCaption(blocksOf(children, takeRoom));
    } else if (headingLevel || ENDS_PARAGRAPH.has(name)) {
      endParagraph();
      readAll(children, style);
      endParagraph(headingLevel);
    } else readAll(children, { ...style, ...STYLES.get(name), ...linkOf(tag) });
  };

  const readAll = (all: readonly Node[], style: SpanStyle): void => {
    for (const node of all) {
      if (isTag(node)) readTag(node, style);
      else if (node.type === ElementType.Text)
        running.push({
          ...style,
          text: isPreformatted ? node.data : node.data.replace(/[ \t\r\n\f]+/g, ' '),
        });
    }
  };

  readAll(nodes, {});
  endParagraph();
  return blocks;
};

/** Deeper than any text that a person wrote; all that reads and draws an article goes down tag by tag. */
const DEEPEST = 50;

const childrenOf = (node: Node): Node[] => ('children' in node ? node.children : []);

/** An article's HTML as the blocks that the app draws. Whatever it doesn't know or trust is left out. */
export const readArticle = (html: string): Block[] => {
  const { children } = parseDocument(html);
  let level: Node[] = children;
  for (let depth = 1; depth < DEEPEST; depth += 1) level = level.flatMap(childrenOf);
  for (const node of level) if ('children' in node) node.children = [];
  return blocksOf(children, roomForTables());
};
