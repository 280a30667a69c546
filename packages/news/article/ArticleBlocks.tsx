import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { texts } from '../parts/texts';
import { ArticleText } from './ArticleText';
import type { Block } from './readArticle';

interface Reading {
  openLink: (url: string) => void;
}

type BlockOf<Kind extends Block['kind']> = Extract<Block, { kind: Kind }>;

const Picture = ({ uri, alt, shape, caption, openLink }: BlockOf<'picture'> & Reading) => {
  const [isLost, setIsLost] = useState(false);
  if (isLost) return null;
  return (
    <View style={styles.figure}>
      <KitImage
        accessibilityLabel={alt || undefined}
        cacheImage
        onError={() => setIsLost(true)}
        source={uri}
        style={[styles.picture, { aspectRatio: shape }]}
      />
      {caption.length > 0 && <ArticleText look={texts.summary} openLink={openLink} spans={caption} />}
    </View>
  );
};

const List = ({ isNumbered, items, openLink }: BlockOf<'list'> & Reading) => (
  <View style={styles.list}>
    {items.map((blocks, index) => (
      <View key={index} style={styles.item}>
        <BaseText look={[texts.body, styles.marker]}>{isNumbered ? `${index + 1}.` : '•'}</BaseText>
        <View style={styles.itemText}>
          <ArticleBlocks blocks={blocks} openLink={openLink} />
        </View>
      </View>
    ))}
  </View>
);

const LETTER_WIDTH = 8;
const CELL_PADDING = 10;

interface Column {
  /** Room for its longest word. */
  flexBasis: number;
  /** Its part of what is left over: more for long texts, up to a point. */
  flexGrow: number;
}

const columnsOf = (rows: BlockOf<'table'>['rows']): Column[] => {
  const columns: Column[] = [];
  for (const row of rows)
    for (const [index, { spans }] of row.entries()) {
      const text = spans.map((span) => span.text).join('');
      const longestWord = Math.max(...text.split(/\s/).map((word) => word.length));
      const { flexBasis = 0, flexGrow = 1 } = columns[index] ?? {};
      columns[index] = {
        flexBasis: Math.max(flexBasis, longestWord * LETTER_WIDTH + 2 * CELL_PADDING),
        flexGrow: Math.max(flexGrow, Math.min(text.length / 10, 3)),
      };
    }
  return columns;
};

/** A table that is wider than the screen scrolls sideways. */
const Table = ({ rows, openLink }: BlockOf<'table'> & Reading) => {
  const columns = columnsOf(rows);
  const width = columns.reduce((sum, { flexBasis }) => sum + flexBasis, 0);
  const isWide = width > WINDOW_WIDTH - scale(32);
  const table = (
    <View style={[styles.table, isWide && { width }]}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} style={[styles.row, rowIndex > 0 && styles.ruled]}>
          {row.map(({ isHead, spans }, index) => (
            <View key={index} style={[styles.cell, columns[index], isHead && styles.headCell]}>
              <ArticleText
                look={[styles.cellText, isHead && styles.headText]}
                openLink={openLink}
                spans={spans}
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
      return (
        <View style={styles.quote}>
          <ArticleBlocks blocks={block.blocks} look={styles.quoteText} openLink={openLink} />
        </View>
      );
    case 'picture':
      return <Picture {...block} openLink={openLink} />;
    case 'table':
      return <Table {...block} openLink={openLink} />;
    case 'frame':
      return (
        <PressArea accessibilityRole="link" onPress={() => openLink(block.url)} style={styles.frame}>
          <BaseText look={texts.cardTitle}>{block.title || 'More on this'}</BaseText>
          <BaseText look={texts.label}>Open</BaseText>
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

export const ArticleBlocks = ({ blocks, look, openLink }: ArticleBlocksProps) => (
  <View style={styles.blocks}>
    {blocks.map((block, index) => (
      <ArticleBlock key={index} block={block} look={[texts.body, look]} openLink={openLink} />
    ))}
  </View>
);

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
  figure: { gap: 8 },
  picture: { width: '100%', borderRadius: 12, backgroundColor: COLORS.paleGrey },
  list: { gap: 10 },
  item: { flexDirection: 'row' },
  marker: { width: 26, color: COLORS.purple, fontFamily: FONTS.appFontMedium },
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
