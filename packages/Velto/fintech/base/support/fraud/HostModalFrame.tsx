import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getContainerStyles } from '../../shell/state/containerStyles';

interface HostModalFrameProps {
  /** The host shows the suite over its own screens. */
  isModal?: boolean;
  children: ReactNode;
}

/** Gives the suite the whole screen; over the host's own, as much as its content has asked for. */
export const HostModalFrame = ({ isModal = false, children }: HostModalFrameProps) => {
  const size = useSuiteSelector(getContainerStyles);
  return <View style={isModal ? [styles.atMost, size] : styles.whole}>{children}</View>;
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // The host may have less room.
  atMost: { maxWidth: '100%', maxHeight: '100%' },
});
