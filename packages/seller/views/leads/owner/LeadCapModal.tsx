/*
 * Tells an owner that no more leads can be unblocked and offers the packages. It holds no state
 * and doesn't navigate: the text and what the button does come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { SEE_PACKAGES, UNBLOCK_CAP_TITLE } = SELLER_CONSTANTS;

/**
 * An empty capDetails leaves its line out, so the row gap doesn't open around a blank text.
 */
interface LeadCapModalProps {
  /** What the back end says of it. */
  capDetails: string;
  /**
   * Closing the modal, if that is wanted, is up to this handler too, since nothing here does it.
   */
  onUpgrade: () => void;
}

/** An owner has unblocked as many leads as their package allows. */
export const LeadCapModal = ({ capDetails, onUpgrade }: LeadCapModalProps) => (
  <View style={styles.content} testID="leadCap">
    <RoleText kind="heading">{UNBLOCK_CAP_TITLE}</RoleText>
    {capDetails !== '' && <RoleText tone="quiet">{capDetails}</RoleText>}
    <PrimaryButton onPress={onUpgrade} style={styles.button} testID="leadCapUpgrade" title={SEE_PACKAGES} />
  </View>
);

const styles = StyleSheet.create({
  content: { rowGap: 8, paddingTop: 32, paddingHorizontal: 16, paddingBottom: 24 },
  button: { marginTop: 12 },
});
