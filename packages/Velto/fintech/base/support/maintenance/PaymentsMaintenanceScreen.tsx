/*
 * Fills the payments tab with a notice during a maintenance: a message card over a background
 * image, drawn in the dark look. Both texts come from the store by way of selectors that fall back
 * to built-in words. The button doesn't move within this navigator; it sends a navigation event
 * through the native bridge module.
 */
import { StyleSheet } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { BackgroundImageView } from '@tavreno/common/ui/images/BackgroundImageView';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { SUPPORT_IMAGES } from '../SUPPORT_IMAGES';
import { getMaintenanceStrings } from './getMaintenanceStrings';
import { StatusMessageCard } from './StatusMessageCard';

const backToHomeFromPOC = (): void => NewBridgeModule.sendNavigationEvent({ action: 'navigateToHomeSearch' });

/** In place of paying, while it isn't possible. */
export const PaymentsMaintenanceScreen = () => {
  // An empty header or sub-header counts as none: the selectors join it with the built-in words by
  // `||`.
  const header = useSuiteSelector(getMaintenanceStrings.header);
  const subHeader = useSuiteSelector(getMaintenanceStrings.subHeader);
  return (
    <DarkLook value>
      <BackgroundImageView resizeMode="cover" source={SUPPORT_IMAGES.forceUpdateBg} style={styles.page}>
        <StatusMessageCard
          onPressPrimary={backToHomeFromPOC}
          primaryText={header}
          secondaryButtonText={otherServicesStrings.goToHomeSearch}
          secondaryText={subHeader}
        />
      </BackgroundImageView>
    </DarkLook>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', padding: 24 } });
