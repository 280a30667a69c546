import { Parser } from 'htmlparser2';

export interface HtmlSpan {
  readonly text: string;
  readonly bold?: boolean;
  readonly italic?: boolean;
}

const BOLD = new Set(['b', 'strong']);
const ITALIC = new Set(['i', 'em']);
/** They begin on a line of their own. */
const BLOCKS = new Set(['p', 'div', 'li', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
/** What they hold isn’t to be read. */
const UNREAD = new Set('iframe noscript object script select style svg template textarea title'.split(' '));

/** The words of a short text that the back end has written as HTML. Of its look bold, italics and lines are kept. */
export const readHtml = (html: string): readonly HtmlSpan[] => {
  const spans: HtmlSpan[] = [];
  const open = { bold: 0, italic: 0, unread: 0 };
  const count = (name: string, by: 1 | -1): void => {
    if (BOLD.has(name)) open.bold += by;
    if (ITALIC.has(name)) open.italic += by;
    if (UNREAD.has(name)) open.unread += by;
  };
  const endLine = (): void => {
    if (spans.length) spans.push({ text: '\n' });
  };
  const parser = new Parser({
    onopentag: (name) => {
      count(name, 1);
      if (name === 'br' || (BLOCKS.has(name) && spans.at(-1)?.text !== '\n')) endLine();
    },
    onclosetag: (name) => count(name, -1),
    ontext: (data) => {
      const text = data.replace(/\s+/g, ' ');
      if (open.unread || (text === ' ' && !spans.length)) return;
      spans.push({ text, ...(open.bold > 0 && { bold: true }), ...(open.italic > 0 && { italic: true }) });
    },
  });
  parser.end(html);
  return spans;
};
