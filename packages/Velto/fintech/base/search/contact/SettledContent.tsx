import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface SettledContentProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** For so long nobody can have read it, in milliseconds. */
const UNREAD = 500;

/** Takes no presses for a moment, wherever they are: what it asks is read first. */
export const SettledContent = ({ style, testID, children }: SettledContentProps) => {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), UNREAD);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[style, !isSettled && styles.unsettled]} testID={testID}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ unsettled: { pointerEvents: 'none' } });
