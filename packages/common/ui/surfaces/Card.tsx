/*
 * Draws a rounded plane in the `card` colour that useRoles gives, with a heading row above the
 * children when there is a title. `extra` belongs to that row, so without a title it isn't shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { RoleText } from '../text/RoleText';
import { useRoles } from '../theme/DarkLook';

interface CardProps extends ViewProps {
  title?: string;
  /** Beside the title. */
  extra?: ReactNode;
}

/** A plane for what belongs together. Its room around it is the page's to give. */
export const Card = ({ title, extra, style, children, ...rest }: CardProps) => {
  const { card } = useRoles();
  return (
    <View {...rest} style={[styles.card, { backgroundColor: card }, style]}>
      {title && (
        <View style={styles.heading}>
          <RoleText kind="heading" style={styles.title}>
            {title}
          </RoleText>
          {extra}
        </View>
      )}
      {children}
    </View>
  );
};

/**
 * The title's `flex: 1` takes the free width of the row and so pushes `extra` to the far end.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  title: { flex: 1 },
});
