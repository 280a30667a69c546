/*
 * Shows the referral code as a button that shares it, the savings so far, and doors to the code
 * box and the passbook. Code and savings are read from the store; the savings are asked for again
 * when the component mounts, and the text follows once the store changes. Sharing itself is left
 * to the caller through `referEarn`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Share2 from 'lucide-react-native/icons/share-2';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { Door } from '../tab/Door';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';

/** The payer's code, what it has brought, and where there is more. */
export const InviteContent = ({ referEarn }: { referEarn: () => void }) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const { card, line, accent } = useRoles();
  // May be missing. The button then shows '…' and its label leaves the code out, but it can still
  // be pressed, so `referEarn` has to cope with a code that isn't there yet.
  const code = useSuiteSelector(ReferralSelectors.getReferralCode);
  // While the store has no figures, the empty object lets both defaults of 0 apply. The defaults
  // replace undefined, not null.
  const { referrals = 0, referralSavings = 0 } =
    useSuiteSelector(ReferralSelectors.getReferalSavingAndCount) ?? {};
  // `dispatch` keeps its identity for the same store, so this asks once per mount and not on each
  // render.
  useEffect(() => {
    dispatch(ReferralV2Actions.fetchReferralSavingsAndCount(undefined));
  }, [dispatch]);
  // With 0 referrals the savings are left out altogether, so a new payer isn't shown an empty sum.
  // One referral gives '1 friend has paid', three give '3 friends have paid'. The spoken label
  // names the code, because a label on the button replaces the texts inside it.
  return (
    <View style={styles.content}>
      <PressArea
        accessibilityLabel={code ? `Share your code ${code}` : 'Share your code'}
        activeOpacity={0.7}
        debounceTime={800}
        onPress={referEarn}
        style={[styles.code, { backgroundColor: card, borderColor: accent }]}
        testID="invite_code"
      >
        <View style={styles.texts}>
          <RoleText kind="note" tone="quiet">
            Your code
          </RoleText>
          <RoleText kind="title" numberOfLines={1} style={styles.letters}>
            {code ?? '…'}
          </RoleText>
        </View>
        <Share2 color={accent} size={20} />
      </PressArea>
      {referrals > 0 && (
        <View style={[styles.savings, { borderColor: line }]} testID="invite_savings">
          <RoleText>{otherServicesStrings.earnedTillNow(numberWithCommas(referralSavings))}</RoleText>
          <RoleText kind="note" tone="quiet">
            {referrals === 1 ? '1 friend has paid' : `${referrals} friends have paid`}
          </RoleText>
        </View>
      )}
      <Door
        onPress={() => navigation.navigate('REFERRAL_CODE')}
        testID="code_box_door"
        text="Pull the box open, and see how it works"
        title="Your code in a box"
      />
      <Door
        onPress={() => navigation.navigate('REFERRAL_PASSBOOK')}
        testID="passbook_door"
        text="What your friends have brought you"
        title="Passbook"
      />
    </View>
  );
};

/**
 * `texts` takes the free width, which pushes the share icon to the far edge and leaves the
 * one-line code room to be cut off.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 24, paddingTop: 20 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 14,
  },
  texts: { flex: 1, gap: 2 },
  letters: { letterSpacing: 2 },
  savings: { gap: 2, paddingBottom: 12, borderBottomWidth: 1 },
});
