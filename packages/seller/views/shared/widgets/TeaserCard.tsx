/*
 * Lays out one wide press target: the picture, then a column of title, text and any children, then
 * a chevron pointing onward. The column takes whatever width the picture and the chevron leave, so
 * long text wraps inside it and doesn't push the chevron off the card.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface TeaserCardProps {
  /** An icon, or a ring that fills. */
  picture: ReactNode;
  title: string;
  text: string;
  onPress: () => void;
  /** Beneath the text. */
  children?: ReactNode;
  /**
   * Comes after the card's own style, so whatever a caller sets here, such as padding or a
   * background, wins over the default.
   */
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Says in a few words what a press leads to. */
export const TeaserCard = ({ picture, title, text, onPress, children, style, testID }: TeaserCardProps) => (
  <PressArea onPress={onPress} style={[styles.card, style]} testID={testID}>
    {picture}
    <View style={styles.texts}>
      <RoleText kind="heading">{title}</RoleText>
      <RoleText kind="note" tone="quiet">
        {text}
      </RoleText>
      {children}
    </View>
    <ChevronRight color={ROLES.light.quiet} size={20} />
  </PressArea>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1, rowGap: 2 },
});
