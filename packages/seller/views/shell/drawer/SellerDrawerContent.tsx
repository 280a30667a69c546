/*
 * Draws the inside of the seller drawer: the profile header, the switch button and a scrolling
 * menu. Nothing is drawn until isOpen is first true; after that the content stays mounted through
 * later closings, and onChosen is handed on to the header's edit and to the menu.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { DrawerSeparator } from './DrawerSeparator';
import { MenuSections } from './MenuSections';
import { ProfileDetailsHeader } from '../../shared/ProfileDetailsHeader';
import { SwitchToHomeSearchButton } from './SwitchToHomeSearchButton';

interface SellerDrawerContentProps {
  isOpen: boolean;
  onChosen: () => void;
}

/** Its items are drawn when it is first opened. */
export const SellerDrawerContent = ({ isOpen, onChosen }: SellerDrawerContentProps) => {
  // Goes from false to true once and never back, so a second opening finds the items already
  // there.
  const [isLoaded, setLoaded] = useState(false);
  if (isOpen && !isLoaded) setLoaded(true);
  // Runs after the commit in which the items first appear. A mount that is never opened starts no
  // trace.
  useEffect(() => {
    if (isLoaded) startTrace(TraceKeys.SELLER_DRAWER_NAVIGATOR);
  }, [isLoaded]);
  if (!isLoaded) return null;
  return (
    <SafeAreaView style={styles.content}>
      <ProfileDetailsHeader
        onEdit={onChosen}
        showEditText
        style={styles.header}
        userDataFieldOrder={['NAME', 'PACKAGES', 'PHONE_NUMBER']}
      />
      <SwitchToHomeSearchButton containerStyle={styles.switch} />
      <DrawerSeparator />
      <ScrollView showsVerticalScrollIndicator={false}>
        <MenuSections onChosen={onChosen} />
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
  header: { padding: 20 },
  switch: { marginHorizontal: 20, marginBottom: 16 },
});
