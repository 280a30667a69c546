/*
 * Lists the reasons for a refusal in a bordered block, under a header and a sub-header. All of its
 * texts come from the shared constants, so it needs no props.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * Each reason is also the key of its row, so no two may be the same.
 */
const { SV_REJECTION_HEADER, SV_REJECTION_SUB_HEADER, SV_REJECTION_REASONS } = SELLER_CONSTANTS;

/** Why the photos with which somebody verified a listing themselves are refused. */
export const SvRejectionReasons = () => (
  <View style={styles.block}>
    <RoleText kind="button">{SV_REJECTION_HEADER}</RoleText>
    <RoleText kind="note" tone="quiet">
      {SV_REJECTION_SUB_HEADER}
    </RoleText>
    {SV_REJECTION_REASONS.map((reason) => (
      <RoleText key={reason} kind="note">{`•  ${reason}`}</RoleText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { rowGap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.danger },
});
