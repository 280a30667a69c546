/*
 * Shows a tinted box with four texts, worded from the banner numbers in the store.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { getSVBannerTextData } from '../getSVBannerTextData';
import { SVProgressSelectors } from '../selfVerification';

/** What a broker gains by verifying. */
export const SVBanner = () => {
  const numbers = useSellerSelector(SVProgressSelectors.getBannerNumbers);
  // An empty list hides the banner. The return stands after the only hook, so the order of hooks
  // stays the same.
  if (!numbers.length) return null;
  // The numbers become separate arguments, so their order in the store has to match the parameters
  // of getSVBannerTextData.
  const { heading, subHeading, verifyText, brokersText } = getSVBannerTextData(...numbers);
  return (
    <View style={styles.banner} testID="svBanner">
      <RoleText kind="heading">{heading}</RoleText>
      <RoleText>{subHeading}</RoleText>
      <RoleText kind="note" tone="quiet">
        {verifyText}
      </RoleText>
      <RoleText kind="note" tone="quiet">
        {brokersText}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { rowGap: 4, padding: 16, borderRadius: 12, backgroundColor: ROLES.light.tint },
});
