/*
 * Shows a ring and a fixed line while a repost runs. It has no button and no props, so its parent
 * must replace it when the answer comes.
 */
import { StyleSheet, View } from 'react-native';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { RoleText } from '@tavreno/common/ui/text/RoleText';

export const OwnerRepostLoader = () => (
  <View style={styles.loader}>
    <RingLoader size={55} />
    <RoleText style={styles.text}>Please wait, your listing is being reposted</RoleText>
  </View>
);

const styles = StyleSheet.create({
  loader: { alignItems: 'center', rowGap: 24, paddingVertical: 48 },
  text: { textAlign: 'center' },
});
