import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface SettledContentProps {
  /** For how long nobody can have seen it, in milliseconds. */
  settlesIn?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** Takes no presses for a moment: the second tap on what led here lands on whatever has come into its place. */
export const SettledContent = ({ settlesIn = 300, style, testID, children }: SettledContentProps) => {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), settlesIn);
    return () => clearTimeout(timer);
  }, [settlesIn]);
  return (
    <View style={[style, !isSettled && styles.unsettled]} testID={testID}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ unsettled: { pointerEvents: 'none' } });
