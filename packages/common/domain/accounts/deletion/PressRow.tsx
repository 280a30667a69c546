/*
 * Draws a row that can be pressed anywhere, with a title, an optional icon before it and an
 * optional text below. Whether there is a text decides the look of the whole row, so callers
 * choose between two kinds of row without a prop for it.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';

interface PressRowProps {
  icon?: ReactNode;
  title: string;
  /**
   * With a text the title is set as a heading and the arrow is left out. Without one the title is
   * plain body text and the arrow shows.
   */
  text?: string;
  onPress: () => void;
  testID?: string;
}

/** A row of a list that leads on, with a thin line under it. */
export const PressRow = ({ icon, title, text, onPress, testID }: PressRowProps) => {
  const { line, quiet } = useRoles();
  return (
    <PressArea onPress={onPress} style={[styles.row, { borderBottomColor: line }]} testID={testID}>
      <View style={styles.words}>
        <View style={styles.titleRow}>
          {icon}
          <RoleText kind={text ? 'heading' : 'body'} style={styles.title}>
            {title}
          </RoleText>
        </View>
        {text && (
          <RoleText kind="note" tone="quiet">
            {text}
          </RoleText>
        )}
      </View>
      {!text && <ChevronRight color={quiet} size={18} />}
    </PressArea>
  );
};

/**
 * `words` takes the free width, which keeps the arrow at the right edge. `title` may shrink, so a
 * long one wraps beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1, rowGap: 6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { flexShrink: 1 },
});
