import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface CardFrameProps {
  /** Opens the listing. Its title does, too: a screen reader finds it there. */
  onPress?: () => void;
  /** Above what has room around it, as wide as the card. */
  top?: ReactNode;
  /** The same below. */
  bottom?: ReactNode;
  children: ReactNode;
  testID?: string;
}

/** The plane of a listing’s card. */
export const CardFrame = ({ onPress, top, bottom, children, testID }: CardFrameProps) => {
  const content = (
    <>
      {top}
      <View style={styles.content}>{children}</View>
      {bottom}
    </>
  );
  return onPress ? (
    <PressTarget accessible={false} onPress={onPress} style={styles.card} tabIndex={-1} testID={testID}>
      {content}
    </PressTarget>
  ) : (
    <View style={styles.card} testID={testID}>
      {content}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: ROLES.light.card },
  content: { rowGap: 10, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 12 },
});
