/*
 * Renders a bottom sheet of questions and answers that its parent controls through `ref`. The list
 * is asked for by an action and read back from the store through a selector. While the list is
 * empty a retry notice takes its place, and pressing that dispatches the same action again.
 */
import { useEffect, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { BottomModal, type BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { REFERRAL_TEST_IDS } from './REFERRAL_TEST_IDS';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';

/** What payers ask about inviting friends. */
export const ReferralFaqSheet = ({ ref }: { ref: Ref<BottomModalHandle> }) => {
  const dispatch = useDispatch();
  // A missing list comes as one shared empty array, so it is the same value on each read and
  // `faqs.length` needs no check before it.
  const faqs = useSuiteSelector(ReferralSelectors.getReferralFaqs);
  const load = () => dispatch(ReferralV2Actions.fetchReferralFaqs());
  // Asks on mounting, not when the sheet is opened, and doesn't ask again when the list changes.
  useEffect(() => {
    dispatch(ReferralV2Actions.fetchReferralFaqs());
  }, [dispatch]);
  const renderContent = () => (
    <DarkLook value={false}>
      <View style={styles.sheet} testID={REFERRAL_TEST_IDS.REFERRAL_FAQ_BOTTOM_SHEET}>
        <RoleText kind="title">Questions and answers</RoleText>
        {faqs.length ? (
          faqs.map(({ id, qus, ans }, index) => (
            <View key={id ?? index} style={styles.item}>
              <RoleText kind="heading">{qus}</RoleText>
              <RoleText tone="quiet">{ans}</RoleText>
            </View>
          ))
        ) : (
          <TryAgain onPress={load} text="The answers didn’t load" />
        )}
      </View>
    </DarkLook>
  );
  return <BottomModal ref={ref} content={renderContent} handleSafeArea />;
};

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24, paddingBottom: 32 },
  item: { gap: 4 },
});
