/*
 * Offers two ways to get a listing verified before it is boosted: by the seller or by a requested
 * visit. The panel keeps no state and knows no listing, so its caller binds the listing into the
 * two callbacks. Either button first hides the panel and has its callback run once that is gone.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';
import { hideModal } from '../../shared/modalBox';

/**
 * Both are called without arguments, and at most one of them follows from a choice. Closing the
 * panel in another way calls neither.
 */
interface VerifyToBoostModalProps {
  verifyNow: () => void;
  requestDCVerification: () => void;
}

/**
 * Each way has a button title and a note that stands under it, so the two texts of a pair have to
 * change together.
 */
const { LISTING_NOT_VERIFIED, TO_BOOST_LISTING, SELF_VERIFY, SELF_VERIFY_TAT, DC_VERIFY, DC_VERIFY_TAT } =
  VERIFY_CHOICES;

/** A boost would be lost on a listing that nobody has verified. It stands in the one bottom panel. */
export const VerifyToBoostModal = ({ verifyNow, requestDCVerification }: VerifyToBoostModalProps) => (
  <View style={styles.content} testID="verifyToBoost">
    <View style={styles.picture}>
      <ShieldCheck color={ROLES.light.accent} size={48} strokeWidth={1.5} />
    </View>
    <RoleText kind="heading" style={styles.centred}>
      {LISTING_NOT_VERIFIED}
    </RoleText>
    <RoleText style={styles.centred} tone="quiet">
      {TO_BOOST_LISTING}
    </RoleText>
    <View style={styles.choice}>
      <PrimaryButton
        onPress={() => hideModal({ whenGone: verifyNow })}
        testID="boostSelfVerify"
        title={SELF_VERIFY}
      />
      <RoleText kind="note" style={styles.centred} tone="quiet">
        {SELF_VERIFY_TAT}
      </RoleText>
    </View>
    <View style={styles.choice}>
      <ActionButton
        buttonType="OUTLINE"
        onPress={() => hideModal({ whenGone: requestDCVerification })}
        outlineBtnColor={ROLES.light.accent}
        testID="boostVisit"
        title={DC_VERIFY}
      />
      <RoleText kind="note" style={styles.centred} tone="quiet">
        {DC_VERIFY_TAT}
      </RoleText>
    </View>
  </View>
);

/**
 * The picture is a circle, 88 wide with a radius of 44, and its icon of 48 leaves 20 on each side.
 * Inside a choice the gap is 6, against 16 above it (12 and a margin of 4), which keeps each note
 * with its button.
 */
const styles = StyleSheet.create({
  content: { rowGap: 12, paddingTop: 28, paddingHorizontal: 20, paddingBottom: 24 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 88,
    height: 88,
    borderRadius: 44,
    backgroundColor: ROLES.light.tint,
  },
  centred: { textAlign: 'center' },
  choice: { rowGap: 6, marginTop: 4 },
});
