/*
 * Fills the shared SVPanel with a large icon, the caller's message and one closing button. The
 * button goes in as the footer, so it stays in sight while a long message scrolls. Closing needs
 * no callback from the caller, as hideModalIfVisible is called directly.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SVPanel } from './SVPanel';

interface SVDonePanelProps {
  /**
   * The component itself, not an element, so that the panel can set its size and colour.
   */
  Icon: LucideIcon;
  /** What is done. */
  children: ReactNode;
  buttonTestID: string;
  testID: string;
}

/** Says in the one bottom panel that something is done. Its button closes it. */
export const SVDonePanel = ({ Icon, children, buttonTestID, testID }: SVDonePanelProps) => (
  <SVPanel
    footer={
      <ActionButton
        containerStyle={styles.button}
        onPress={hideModalIfVisible}
        testID={buttonTestID}
        title={SELLER_CONSTANTS.OKAY_THANKS}
        titleColor={ROLES.light.accent}
      />
    }
    testID={testID}
  >
    <Icon color={ROLES.light.success} size={50} style={styles.icon} />
    {children}
  </SVPanel>
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  button: { height: 48, borderRadius: 8, backgroundColor: ROLES.light.inset },
});
