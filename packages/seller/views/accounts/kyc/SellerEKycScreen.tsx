/*
 * Shows a seller the reasons for getting verified, with one button to start and one to put it off.
 * Mounting the page records in the store that the warning was seen. Putting it off doesn't close
 * the box: the skip warning takes this page's place, and closing comes from there. The navigation
 * is passed on to the footer and to that warning.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { KycActionFooter } from './KycActionFooter';
import { saveKycWarningShown } from './kycActions';
import type { KycNavigation } from './KycNavigation';
import { KycPage } from './KycPage';
import { showKycSkipWarning } from './KycSkipWarning';
import { SELLER_E_KYC } from './SELLER_E_KYC';

const {
  BENEFITS_FOR_VERIFICATION,
  BUSINESS,
  INCREASE_BUSSINESS,
  VERIFY_NOW,
  WARNING_HEADER,
  Warning_SUB_HEADER,
} = SELLER_E_KYC;

/**
 * The text also serves as the React key of its row, so no two entries may share one.
 */
const BENEFITS = [
  { Icon: BadgeCheck, text: BUSINESS },
  { Icon: MessagesSquare, text: INCREASE_BUSSINESS },
];
/**
 * White to pink, read from left to right.
 */
const RULE = ['#ffffff', '#f4a6b7'];
const ALONG = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Asks a seller to show who they are. It stands in the modal box. */
export const SellerEKycScreen = ({ navigation }: { navigation: KycNavigation }) => {
  const dispatch = useSellerDispatch();
  // Runs after the first render and not on later ones, as long as dispatch stays the same
  // function. Being drawn is what counts as seen, whichever button is pressed afterwards.
  useEffect(() => {
    dispatch(saveKycWarningShown());
  }, [dispatch]);
  // The two rules mirror each other, both pink next to the heading and white at the outer end. The
  // right one uses toReversed, which copies; reverse would turn the shared array round on each
  // render.
  return (
    <KycPage
      Icon={ShieldAlert}
      footer={
        <KycActionFooter
          bgColor={ROLES.light.page}
          navigation={navigation}
          onPressDownActionBtn={() => showKycSkipWarning(navigation)}
          upActionBtnTitle={VERIFY_NOW}
        />
      }
      testID="sellerEKyc"
      text={Warning_SUB_HEADER}
      title={WARNING_HEADER}
      tone="danger"
    >
      <View style={styles.heading}>
        <Gradient {...ALONG} colors={RULE} style={styles.rule} />
        <RoleText kind="note" tone="quiet">
          {BENEFITS_FOR_VERIFICATION}
        </RoleText>
        <Gradient {...ALONG} colors={RULE.toReversed()} style={styles.rule} />
      </View>
      {BENEFITS.map(({ Icon, text }) => (
        <View key={text} style={styles.benefit}>
          <Icon color={ROLES.light.accent} size={24} strokeWidth={1.6} />
          <RoleText style={styles.fill}>{text}</RoleText>
        </View>
      ))}
    </KycPage>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 12,
    marginTop: 28,
    marginBottom: 8,
  },
  rule: { width: 48, height: 1 },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingHorizontal: 24,
    paddingVertical: 10,
  },
});
