/*
 * Turns an agreement's nodes into native views: images, paragraphs and lists. Each node goes
 * through one component that branches on its kind, and both paragraphs and list items end in the
 * same text component, which handles emphasis. Placeholders are not replaced here, so the data
 * must arrive already filled.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { AgreementNode, TextDefaults, TextNodeStyle } from './AgreementDocument';
import { createImageStyle, createTextStyle } from './createTextStyle';
import { getListIndices } from './getListIndices';

interface AgreementTextProps {
  text: string;
  look: TextNodeStyle;
  style?: StyleProp<ViewStyle>;
}

/**
 * "Pay **monthly** here" splits into "Pay ", "monthly" and " here", and index 1 is bold. A pair of
 * stars that is never closed makes everything after it bold.
 */
const AgreementText = ({ text, look, style }: AgreementTextProps) => {
  const styles = createTextStyle(look);
  // Every second part stands between stars.
  const parts = text.split('**').map((part, index) => ({ part, isBold: index % 2 === 1, place: index }));
  // "**Title**" splits into "", "Title" and "", so the empty parts must be ignored for it to count
  // as wholly bold. The outer text then takes the whole bold style, instead of only its font
  // family and colour.
  const isAllBold = parts.every(({ part, isBold }) => isBold || part === '');
  return (
    <BaseText look={[isAllBold ? styles.bold : styles.default, style]}>
      {parts.map(({ part, isBold, place }) =>
        isBold && !isAllBold ? (
          <BaseText key={place} look={{ fontFamily: styles.bold.fontFamily, color: styles.bold.color }}>
            {part}
          </BaseText>
        ) : (
          <Fragment key={place}>{part}</Fragment>
        ),
      )}
    </BaseText>
  );
};

const AgreementNodeView = ({ node, defaults }: { node: AgreementNode; defaults: TextDefaults }) => {
  if (node.kind === 'image')
    return (
      <KitImage
        accessibilityLabel={node.name}
        resizeMode="contain"
        source={node.source}
        style={[styles.image, createImageStyle(node)]}
      />
    );
  // The node is spread last, so defaults of its own win over the document's.
  const look = { defaults, ...node };
  if (node.kind === 'text') return <AgreementText look={look} text={node.text} />;
  // Markers are matched to items by index, and an empty one draws nothing. Item texts are also the
  // React keys, so they must differ within a list.
  const markers = getListIndices(node.start, node.items.length, node.prefix, node.suffix);
  return (
    <View style={styles.list}>
      {node.items.map((item, index) => (
        <View key={item} style={styles.item}>
          {markers[index] ? <AgreementText look={{ ...look, align: 'left' }} text={markers[index]} /> : null}
          <AgreementText look={look} style={styles.itemText} text={item} />
        </View>
      ))}
    </View>
  );
};

interface AgreementDocumentViewProps {
  data: readonly AgreementNode[];
  defaults: TextDefaults;
  rootStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Draws an agreement on white. What it stands in scrolls it. */
export const AgreementDocumentView = ({
  data,
  defaults,
  rootStyle,
  contentContainerStyle,
}: AgreementDocumentViewProps) => (
  <View style={[styles.root, rootStyle]}>
    <View style={[styles.nodes, contentContainerStyle]}>
      {data.map((node, place) => (
        // An agreement’s parts neither move nor change their number.
        <AgreementNodeView key={`${node.kind}${place}`} defaults={defaults} node={node} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  root: { backgroundColor: VELTO_COLORS.white },
  nodes: { rowGap: 12 },
  image: { width: '100%' },
  list: { rowGap: 8 },
  item: { flexDirection: 'row', columnGap: 8 },
  itemText: { flex: 1 },
});
