import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Section } from '@tavreno/common/ui/screens/Section';

interface LandingSectionProps {
  name: string;
  /** On the page's dark background. */
  isLight?: boolean;
  /** About as high as what it shows, for one that is drawn when somebody comes near. */
  waitsWithHeight?: number;
  children: ReactNode | (() => ReactNode);
}

/** A section that breaks leaves the rest of the page alone. */
export const LandingSection = ({ name, isLight, waitsWithHeight, children }: LandingSectionProps) => (
  <Section
    name={`VeltoLandingScreen ${name}`}
    renderFailure={(tryAgain) => <TryAgain isLight={isLight} onPress={tryAgain} style={styles.failure} />}
    waitsWithHeight={waitsWithHeight}
  >
    {children}
  </Section>
);

const styles = StyleSheet.create({ failure: { marginTop: 20, marginHorizontal: 24, marginBottom: 36 } });
