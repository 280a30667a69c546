/*
 * Joins the texts and colours of usePackageRenewal to a SalesCallCard and sends its press to the
 * opportunity hook, opened here with 'RENEW'. It decides nothing about the state of the package
 * itself.
 */
import { StyleSheet } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SalesCallCard } from './SalesCallCard';
import { useOpportunityHook, type HookPlacement } from './useOpportunityHook';
import { usePackageRenewal } from './usePackageRenewal';

/** Says that a package ends or has ended, and lets it go on. */
export const PackageRenewalBanner = ({ screenName }: { screenName: HookPlacement }) => {
  const { performOpportunityAction } = useOpportunityHook(screenName, 'RENEW');
  const {
    headerText,
    subHeaderText = '',
    imageSource,
    tintColor,
    borderColor,
    bgColor,
  } = usePackageRenewal();
  // No header text means nothing to renew, and nothing is drawn. The arrow drops the press event,
  // which would otherwise land in the place of the payload that OpportunityHook passes.
  return headerText ? (
    <SalesCallCard
      buttonTitle={SELLER_CONSTANTS.RENEW_NOW}
      icon={<KitImage resizeMode="contain" source={imageSource} style={styles.icon} tintColor={tintColor} />}
      onPress={() => performOpportunityAction()}
      style={{ borderColor, backgroundColor: bgColor }}
      testID="packageRenewal"
      text={subHeaderText}
      title={headerText}
    />
  ) : null;
};

const styles = StyleSheet.create({ icon: { width: 28, height: 28 } });
