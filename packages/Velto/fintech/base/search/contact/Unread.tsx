import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const LASTS = 500;

interface UnreadProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/**
 * Takes no press until somebody can have seen it. Its buttons appear where the one that led here was, and a second press
 * on that one isn't meant for them.
 */
export const Unread = ({ style, testID, children }: UnreadProps) => {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(true), LASTS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[style, !isSeen && styles.unseen]} testID={testID}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ unseen: { pointerEvents: 'none' } });
