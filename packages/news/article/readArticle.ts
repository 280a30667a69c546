import { ElementType, parseDocument } from 'htmlparser2';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';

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

interface Cell {
  isHead: boolean;
  spans: readonly Span[];
}

export type Block =
  | { kind: 'paragraph'; spans: readonly Span[] }
  | { kind: 'heading'; isMinor: boolean; spans: readonly Span[] }
  | { kind: 'list'; isNumbered: boolean; items: readonly (readonly Block[])[] }
  | { kind: 'quote'; blocks: readonly Block[] }
  /** `shape` is its width by its height. */
  | { kind: 'picture'; uri: string; alt: string; shape: number; caption: readonly Span[] }
  | { kind: 'table'; rows: readonly (readonly Cell[])[] }
  /** A page within the page, such as a film. */
  | { kind: 'frame'; url: string; title: string }
  | { kind: 'line' };

type Node = ReturnType<typeof parseDocument>['children'][number];
type Tag = Extract<Node, { attribs: object }>;

const USUAL_SHAPE = 16 / 9;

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
  'address article aside dd details div dl dt figure footer header main p pre section summary'.split(' '),
);

// Scripts and styles are no tags to the parser, but kinds of their own.
const isTag = (node: Node): node is Tag => node.type === ElementType.Tag;

/** Blanks count once, and not at all at the edges of a paragraph. */
const tidied = (spans: readonly Span[]): Span[] => {
  const kept: Span[] = [];
  for (const span of spans) {
    const isAfterBlank = /\s$/.test(kept.at(-1)?.text ?? ' ');
    const text = isAfterBlank ? span.text.replace(/^ +/, '') : span.text;
    if (text) kept.push({ ...span, text });
  }
  for (let last = kept.pop(); last; last = kept.pop()) {
    const text = last.text.trimEnd();
    if (text) return [...kept, { ...last, text }];
  }
  return kept;
};

/** The running text of blocks, a line each. */
const spansOf = (blocks: readonly Block[]): Span[] =>
  blocks.flatMap((block, index) => {
    const spans = 'spans' in block ? block.spans : [];
    return index ? [{ text: '\n' }, ...spans] : spans;
  });

const list = ({ children }: Tag, isNumbered: boolean): Block => ({
  kind: 'list',
  isNumbered,
  items: children
    .filter(isTag)
    .map((item) => blocksOf(item.children))
    .filter((blocks) => blocks.length > 0),
});

/** Rows may lie in a head, a body and a foot. */
const rowsOf = ({ name, children }: Tag): Cell[][] =>
  name === 'tr'
    ? [
        children.filter(isTag).map((cell) => ({
          isHead: cell.name === 'th',
          spans: spansOf(blocksOf(cell.children)),
        })),
      ]
    : children.filter(isTag).flatMap(rowsOf);

const picture = ({ attribs: { src = '', alt = '', width, height } }: Tag): Block | undefined => {
  const shape = Number(width) / Number(height);
  return isValidHttpUrl(src)
    ? { kind: 'picture', uri: src, alt, shape: shape > 0 && shape < 10 ? shape : USUAL_SHAPE, caption: [] }
    : undefined;
};

/** Tags that become one block. */
const BLOCKS = new Map<string, (tag: Tag) => Block | undefined>([
  ['ul', (tag) => list(tag, false)],
  ['ol', (tag) => list(tag, true)],
  ['blockquote', ({ children }) => ({ kind: 'quote', blocks: blocksOf(children) })],
  ['table', (tag) => ({ kind: 'table', rows: rowsOf(tag) })],
  ['img', picture],
  ['hr', () => ({ kind: 'line' })],
  [
    'iframe',
    ({ attribs: { src = '', title = '' } }) =>
      isValidHttpUrl(src) ? { kind: 'frame', url: src, title } : undefined,
  ],
]);

const blocksOf = (nodes: readonly Node[]): Block[] => {
  const blocks: Block[] = [];
  let running: Span[] = [];

  const endParagraph = (headingLevel = 0): void => {
    const spans = tidied(running);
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
    const { name, children, attribs } = tag;
    const toBlock = BLOCKS.get(name);
    const headingLevel = Number(/^h([1-6])$/.exec(name)?.[1] ?? 0);
    if (UNREAD.has(name)) return;
    if (name === 'br') running.push({ text: '\n' });
    else if (toBlock) {
      const block = toBlock(tag);
      endParagraph();
      if (block) blocks.push(block);
    } else if (name === 'figcaption') {
      endParagraph();
      addCaption(blocksOf(children));
    } else if (headingLevel || ENDS_PARAGRAPH.has(name)) {
      endParagraph();
      readAll(children, style);
      endParagraph(headingLevel);
    } else readAll(children, { ...style, ...STYLES.get(name), ...(attribs.href && { href: attribs.href }) });
  };

  const readAll = (all: readonly Node[], style: SpanStyle): void => {
    for (const node of all) {
      if (isTag(node)) readTag(node, style);
      else if (node.type === ElementType.Text)
        running.push({ ...style, text: node.data.replace(/[ \t\r\n\f]+/g, ' ') });
    }
  };

  readAll(nodes, {});
  endParagraph();
  return blocks;
};

/** An article's HTML as the blocks that the app draws. Whatever it doesn't know or trust is left out. */
export const readArticle = (html: string): Block[] => blocksOf(parseDocument(html).children);
