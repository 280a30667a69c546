import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { ErrorBoundary } from '@tavreno/common/ui/screens/ErrorBoundary';

interface LandingSectionProps {
  name: string;
  /** On the page's dark background. */
  isLight?: boolean;
  children: ReactNode;
}

/** A section that breaks leaves the rest of the page alone. */
export const LandingSection = ({ name, isLight, children }: LandingSectionProps) => (
  <ErrorBoundary
    name={`VeltoLandingScreen ${name}`}
    renderFailure={(tryAgain) => <TryAgain isLight={isLight} onPress={tryAgain} style={styles.failure} />}
  >
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({ failure: { marginTop: 20, marginHorizontal: 24, marginBottom: 36 } });
