/*
 * Slides a panel with the seller menu over the children while the parent owns the open state: a
 * swipe, the back press and a choice in the menu all just call onChange. A local flag outlasts
 * isOpen, so the panel keeps its content drawn while it slides out and leaves the layout once the
 * closing transition has ended.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { enterCover } from '@tavreno/common/ui/sheets/openSheets';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SellerDrawerContent } from './SellerDrawerContent';

interface SellerDrawerProps {
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
  children: ReactNode;
}

/** What else there is for those who sell for a living, beside the tabs. */
export const SellerDrawer = ({ isOpen, onChange, children }: SellerDrawerProps) => {
  // It stays in sight until it has moved out.
  const [isInSight, setInSight] = useState(isOpen);
  // Set during render and not in an effect, so React renders again before it commits and the panel
  // never starts to slide in with display none.
  if (isOpen && !isInSight) setInSight(true);
  // What enterCover returns serves as the effect's cleanup, so the cover is left on closing and
  // also on unmounting while open.
  useEffect(() => (isOpen ? enterCover() : undefined), [isOpen]);
  useFocusedBack(isOpen ? () => onChange(false) : undefined);
  return (
    <Drawer
      drawerStyle={styles.drawer}
      drawerType="front"
      onClose={() => onChange(false)}
      onOpen={() => onChange(true)}
      onTransitionEnd={(isClosing) => isClosing && setInSight(false)}
      open={isOpen}
      renderDrawerContent={() => (
        <View
          aria-hidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
          style={[styles.content, !isInSight && styles.gone]}
          testID="sellerDrawer"
        >
          <SellerDrawerContent isOpen={isOpen} onChosen={() => onChange(false)} />
        </View>
      )}
    >
      {children}
    </Drawer>
  );
};

const styles = StyleSheet.create({
  drawer: { width: '84%', maxWidth: 340, backgroundColor: ROLES.light.card },
  content: { flex: 1 },
  gone: { display: 'none' },
});
