/*
 * Shows a tick above a fixed line of success. It takes no props and offers no way on, which is why
 * RepostListing sets a button of its own beneath it.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check-big';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { REPOST_PROPERTY } from '../../shared/LISTING_CONSTANTS';

/** A repost has gone through. */
export const RepostedBanner = () => (
  <View style={styles.banner}>
    <CircleCheck color={ROLES.light.success} size={48} />
    <RoleText kind="heading" style={styles.text}>
      {REPOST_PROPERTY.LISTING_REPOSTED_SUCCESSFULLY}
    </RoleText>
  </View>
);

const styles = StyleSheet.create({
  banner: { alignItems: 'center', rowGap: 16, paddingVertical: 16 },
  text: { textAlign: 'center' },
});
