/*
 * Draws the blocks of an article one below the other. `ArticleBlocks` gives each block to
 * `ArticleBlock`, which picks the view by its `kind`; lists and quotes hold blocks of their own
 * and lead back to `ArticleBlocks`, so they nest as deep as the data does. `openLink` is handed
 * down all the way, and links are opened through it alone. Tables estimate their column widths
 * from numbers of letters, before anything is laid out.
 */
import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { textStyles } from '../parts/textStyles';
import { ArticleText } from './ArticleText';
import type { Block, Cell } from './readArticle';

interface Reading {
  openLink: (url: string) => void;
}

/**
 * Picks the one member of `Block` with that `kind`, so `BlockOf<'table'>` has `rows` and
 * `BlockOf<'list'>` has `items`.
 */
type BlockOf<Kind extends Block['kind']> = Extract<Block, { kind: Kind }>;

/**
 * Holds a picture's place until its size is known, and for good if the size can't be found out.
 */
const USUAL_SHAPE = 16 / 9;

/** As wide as the page, unless the picture is smaller. */
const Picture = ({ uri, alt, size, href, caption, openLink }: BlockOf<'picture'> & Reading) => {
  const [isLost, setIsLost] = useState(false);
  const [ownSize, setOwnSize] = useState(size);
  useEffect(() => {
    // A size that came with the article spares this request. A failure is ignored, as the picture
    // then keeps the usual shape.
    if (!size)
      Image.getSize(
        uri,
        (width, height) => setOwnSize({ width, height }),
        () => {},
      );
  }, [size, uri]);
  // A lost picture still leaves its caption. With no caption either the whole figure goes, so that
  // no empty view adds a gap between the blocks.
  if (isLost && !caption.length) return null;
  const picture = !isLost && (
    <KitImage
      accessibilityLabel={alt || undefined}
      accessible={alt !== ''}
      cacheImage
      onError={() => setIsLost(true)}
      source={uri}
      style={[
        styles.picture,
        ownSize
          ? { maxWidth: ownSize.width, aspectRatio: ownSize.width / ownSize.height }
          : { aspectRatio: USUAL_SHAPE },
      ]}
    />
  );
  return (
    <View style={styles.figure}>
      {picture && href !== undefined ? (
        <PressArea
          accessibilityLabel={alt || 'Picture'}
          accessibilityRole="link"
          activeOpacity={0.8}
          onPress={() => openLink(href)}
        >
          {picture}
        </PressArea>
      ) : (
        picture
      )}
      {caption.length > 0 && <ArticleText look={textStyles.summary} openLink={openLink} spans={caption} />}
    </View>
  );
};

const List = ({ first, items, openLink }: BlockOf<'list'> & Reading) => {
  // Counts the digits of the highest number, so that all markers of a list are equally wide. With
  // `first` 8 and 5 items the last number is 12: two digits, and a width of 16 + 20 = 36. Bullets
  // count as one digit and get 26.
  const digits = first === undefined ? 1 : String(first + items.length - 1).length;
  return (
    <View style={styles.list}>
      {items.map((blocks, index) => (
        <View key={index} style={styles.item}>
          <BaseText look={[textStyles.body, styles.marker, { width: 16 + 10 * digits }]}>
            {first === undefined ? '•' : `${first + index}.`}
          </BaseText>
          <View style={styles.itemText}>
            <ArticleBlocks blocks={blocks} openLink={openLink} />
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * Widths are estimated from an average letter and not measured, so these numbers belong to the
 * font size of `cellText`.
 */
const LETTER_WIDTH = 9;
const CELL_PADDING = 10;
/**
 * Longer words widen their column no further: 18 letters make 18 * 9 + 20 = 182, the most that
 * `narrow` can be.
 */
const LONGEST_WORD = 18;
/** The letters of a line that is pleasant to read. */
const LINE = 22;

const letters = (count: number): number => count * LETTER_WIDTH + 2 * CELL_PADDING;
const sum = (numbers: readonly number[]): number => numbers.reduce((total, number) => total + number, 0);

interface Column {
  /** Room for its longest word. */
  narrow: number;
  /** Room for a line of its text. */
  wide: number;
  /** Its part of what is left over: more for long texts, up to a point. */
  grow: number;
}

/**
 * Goes through the cells of all rows and keeps the greatest need of each column. A cell with
 * 'Price per month' has 15 letters and a longest word of 5, so it asks for a `narrow` of 65, a
 * `wide` of 155 and a `grow` of 1.5.
 */
const columnsOf = (rows: BlockOf<'table'>['rows']): Column[] => {
  const columns: Column[] = [];
  for (const { column, columns: reach, spans } of rows.flat()) {
    // A cell that reaches over several takes the room that the others need.
    const text = reach > 1 ? '' : spans.map((span) => span.text).join('');
    // Empty text gives a longest word of 0, so an empty or reaching cell asks for no more than its
    // padding of 20.
    const longestWord = text.split(/\s/).reduce((longest, { length }) => Math.max(longest, length), 0);
    for (let index = column; index < column + reach; index += 1) {
      // The first cell of a column finds no entry yet and starts from these defaults. As `grow`
      // starts at 1, even a column of short texts gets a part of the room left over.
      const { narrow = 0, wide = 0, grow = 1 } = columns[index] ?? {};
      columns[index] = {
        narrow: Math.max(narrow, letters(Math.min(longestWord, LONGEST_WORD))),
        wide: Math.max(wide, letters(Math.min(text.length, LINE))),
        grow: Math.max(grow, Math.min(text.length / 10, 3)),
      };
    }
  }
  return columns;
};

/** A table that is wider than the screen scrolls sideways. */
const Table = ({ rows, openLink }: BlockOf<'table'> & Reading) => {
  const columns = columnsOf(rows);
  // The table scrolls only if the longest words don't fit side by side. Were there 328 to fill,
  // three columns of 110 would need 330 and scroll, while three of 100 would stay and share out
  // the remaining 28.
  const isWide = sum(columns.map(({ narrow }) => narrow)) > WINDOW_WIDTH - scale(32);
  // Once the table scrolls there is no need to squeeze, so columns get room for a line instead of
  // a word.
  const widthOf = (some: readonly Column[]): number =>
    sum(some.map(({ narrow, wide }) => (isWide ? wide : narrow)));
  // A reaching cell adds up both the basis and the growth of its columns. That way it ends where
  // they end in the other rows, as long as each row fills all columns.
  const sizeOf = ({ column, columns: reach }: Cell): ViewStyle => {
    const own = columns.slice(column, column + reach);
    return { flexBasis: widthOf(own), flexGrow: sum(own.map(({ grow }) => grow)) };
  };
  // Inside a horizontal scroll view no screen width limits the table, so it is given the sum of
  // its columns as its own.
  const table = (
    <View style={[styles.table, isWide && { width: widthOf(columns) }]}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} style={[styles.row, rowIndex > 0 && styles.ruled]}>
          {row.map((cell) => (
            <View key={cell.column} style={[styles.cell, sizeOf(cell), cell.isHead && styles.headCell]}>
              <ArticleText
                look={[styles.cellText, cell.isHead && styles.headText]}
                openLink={openLink}
                spans={cell.spans}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
  return isWide ? <ScrollView horizontal>{table}</ScrollView> : table;
};

const ArticleBlock = ({ block, look, openLink }: { block: Block; look: StyleProp<TextStyle> } & Reading) => {
  switch (block.kind) {
    case 'paragraph':
      return <ArticleText look={look} openLink={openLink} spans={block.spans} />;
    case 'preformatted':
      // The added style comes last, so its font wins over that of the text around it.
      return <ArticleText look={[look, styles.preformatted]} openLink={openLink} spans={block.spans} />;
    case 'heading':
      return (
        <ArticleText
          isHeading
          look={[styles.heading, block.isMinor && styles.minorHeading]}
          openLink={openLink}
          spans={block.spans}
        />
      );
    case 'list':
      return <List {...block} openLink={openLink} />;
    case 'quote':
      // `look` reaches the paragraphs and preformatted texts directly in the quote. A list in it
      // passes none on, so its items have the usual body style.
      return (
        <View style={styles.quote}>
          <ArticleBlocks blocks={block.blocks} look={styles.quoteText} openLink={openLink} />
        </View>
      );
    case 'picture':
      return <Picture {...block} openLink={openLink} />;
    case 'table':
      return <Table {...block} openLink={openLink} />;
    // The framed page is not embedded: the reader gets a row to press, which hands its address to
    // `openLink`.
    case 'frame':
      return (
        <PressArea accessibilityRole="link" onPress={() => openLink(block.url)} style={styles.frame}>
          <BaseText look={textStyles.cardTitle}>{block.title || 'More on this'}</BaseText>
          <BaseText look={textStyles.label}>Open</BaseText>
        </PressArea>
      );
    case 'line':
      return <View style={styles.line} />;
  }
};

interface ArticleBlocksProps extends Reading {
  blocks: readonly Block[];
  look?: StyleProp<TextStyle>;
}

/**
 * The body style comes first, so `look` replaces just what it sets. In a quote that is size, line
 * height and colour.
 */
export const ArticleBlocks = ({ blocks, look, openLink }: ArticleBlocksProps) => (
  <View style={styles.blocks}>
    {blocks.map((block, index) => (
      <ArticleBlock key={index} block={block} look={[textStyles.body, look]} openLink={openLink} />
    ))}
  </View>
);

/**
 * The full width of `picture` works together with the `maxWidth` from `Picture`: on a page 328
 * wide, a picture of 200 by 100 stays 200 wide and 100 high. `cell` takes its padding from
 * `CELL_PADDING` because `letters` counts on the same number.
 */
const styles = StyleSheet.create({
  blocks: { gap: 14 },
  heading: {
    marginTop: 12,
    fontFamily: FONTS.appFontMedium,
    fontSize: 21,
    lineHeight: 28,
    color: COLORS.black2,
  },
  minorHeading: { marginTop: 4, fontSize: 17, lineHeight: 24 },
  // Its columns only stand below each other where all letters are as wide.
  preformatted: { fontFamily: isIos() ? 'Menlo' : 'monospace', fontSize: 14, lineHeight: 22 },
  figure: { gap: 8 },
  picture: { width: '100%', borderRadius: 12, backgroundColor: COLORS.paleGrey },
  list: { gap: 10 },
  item: { flexDirection: 'row' },
  marker: { color: COLORS.purple, fontFamily: FONTS.appFontMedium },
  itemText: { flex: 1 },
  quote: { paddingLeft: 16, borderLeftWidth: 3, borderLeftColor: COLORS.purple },
  quoteText: { fontSize: 19, lineHeight: 29, color: COLORS.black2 },
  table: { borderWidth: 1, borderColor: COLORS.grey12, borderRadius: 10, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1, borderTopColor: COLORS.grey12 },
  cell: { flexShrink: 1, paddingHorizontal: CELL_PADDING, paddingVertical: 9 },
  headCell: { backgroundColor: COLORS.paleGrey },
  cellText: { fontFamily: FONTS.appFont, fontSize: 14, lineHeight: 20, color: COLORS.grey20 },
  headText: { fontFamily: FONTS.appFontMedium },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: COLORS.paleGrey,
  },
  line: { height: 1, marginVertical: 8, backgroundColor: COLORS.grey12 },
});
