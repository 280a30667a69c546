/*
 * Draws the accepted documents side by side, each with its picture or else a file icon above its
 * title, and an "or" between neighbours. Without documents nothing is drawn, not even the title,
 * so a caller may pass an empty list.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { AcceptedDocument } from './uploadConfig';

const Or = () => {
  const { quiet } = useRoles();
  // One element used twice, above and below the word. It only describes a bar, so React draws two
  // of them.
  const bar = <View style={[styles.bar, { backgroundColor: quiet }]} />;
  return (
    <View style={styles.or}>
      {bar}
      <RoleText kind="note" tone="quiet">
        or
      </RoleText>
      {bar}
    </View>
  );
};

interface AcceptedDocumentsStripProps {
  title?: string;
  /**
   * The titles serve as React keys, so no two documents of one strip may share a title.
   */
  documents: readonly AcceptedDocument[];
}

/** The documents of which one is enough. */
export const AcceptedDocumentsStrip = ({ title, documents }: AcceptedDocumentsStripProps) => {
  const { inset, text } = useRoles();
  // Has to stay below useRoles: hooks must run in the same order at each render, also when there
  // is nothing to draw.
  if (!documents.length) return null;
  return (
    <View style={[styles.box, { backgroundColor: inset }]}>
      {title ? <RoleText style={styles.text}>{title}</RoleText> : null}
      <ScrollView contentContainerStyle={styles.row} horizontal showsHorizontalScrollIndicator={false}>
        {documents.map((document, index) => (
          <Fragment key={document.title}>
            {index > 0 && <Or />}
            <View style={styles.document}>
              {document.image ? (
                <KitImage cacheImage source={document.image} style={styles.picture} />
              ) : (
                <FileText color={text} size={24} />
              )}
              <RoleText kind="note" style={styles.text}>
                {document.title}
              </RoleText>
            </View>
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * In the row, flexGrow stretches short content to the width of the strip, which gives
 * justifyContent room to centre it. Longer content grows past that width and scrolls.
 */
const styles = StyleSheet.create({
  box: { gap: 16, paddingVertical: 16, borderRadius: 16 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  document: { width: 72, alignItems: 'center', gap: 8 },
  picture: { width: 24, height: 24 },
  text: { textAlign: 'center' },
  or: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  bar: { width: 1, height: 12 },
});
