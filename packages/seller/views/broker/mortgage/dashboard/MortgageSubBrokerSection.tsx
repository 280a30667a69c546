/*
 * Shows which members of a partner's team are assigned to add customers, or an invitation to
 * assign the first one. The assigned people come from the store, and useToggleList cuts them to a
 * short list that can be unfolded. The buttons for assigning share one gated handler, so the empty
 * and the filled card lead to the same page.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import UsersRound from 'lucide-react-native/icons/users-round';
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../../shared/analytics';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { SheetSign } from '../kit/SheetSign';
import { SolidButton } from '../kit/SolidButton';
import { TextButton } from '../kit/TextButton';
import { MORTGAGE_UI_CONFIGS } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageSubbrokerSelector } from '../mortgageSubbroker';
import type { AssignedSubBroker } from '../partnerAnswers';
import { useAgreementActionGate } from '../sheets/useAgreementActionGate';
import { DashboardSectionCard } from './DashboardSectionCard';
import { useToggleList } from './useToggleList';

const { CTAS, HEADINGS, PHRASES, SUBTITLES } = mortgageStrings;
const { DASHBOARD_SUBBROKER_SIZE_CLAMP } = MORTGAGE_UI_CONFIGS;

/**
 * Without a phone number the second line is dropped and the picture shrinks from 36 to 24, in step
 * with the lower row. The plural s is added from two upwards: 1 gives "1 Customer" and 2 gives "2
 * Customers".
 */
const AssignedSubBrokerRow = ({ item: { name, phone, customerCount } }: { item: AssignedSubBroker }) => (
  <View style={styles.row} testID="assignedSubBroker">
    <PersonPicture size={phone ? 36 : 24} source="" />
    <View style={styles.texts}>
      <RoleText style={FONTS.getFontStyle('500')}>{name}</RoleText>
      {phone !== '' && (
        <RoleText kind="note" tone="quiet">
          {phone}
        </RoleText>
      )}
    </View>
    <RoleText kind="note">{`${customerCount} ${PHRASES.CUSTOMER}${customerCount > 1 ? 's' : ''}`}</RoleText>
  </View>
);

/**
 * Carries the same test ids for card and button as the filled version, so both states are found in
 * the same way.
 */
const AssignSubBrokerEmptyCard = ({ onCTAPress }: { onCTAPress: () => void }) => (
  <DashboardSectionCard testID="partnersTeam" title={HEADINGS.ASSIGN_SUBBROKER}>
    <View style={[styles.card, styles.empty]}>
      <SheetSign Icon={UsersRound} size={72} />
      <RoleText style={styles.centred} tone="quiet">
        {PHRASES.NO_SUBBROKER_CARD_TEXT}
      </RoleText>
      <SolidButton onPress={onCTAPress} testID="assignSubBroker" title={HEADINGS.ASSIGN_SUBBROKER} />
    </View>
  </DashboardSectionCard>
);

/** Who of their team adds customers for a partner. */
export const MortgageSubBrokerSection = () => {
  const { navigate } = useSellerNavigation();
  const gate = useAgreementActionGate();
  const assigned = useSellerSelector(MortgageSubbrokerSelector.getAssignedSubbrokers);
  // The hook gets the full list and returns the part to draw, whether that is all of it, and the
  // function that switches between the two.
  const [shown, isWhole, toggle] = useToggleList(assigned, DASHBOARD_SUBBROKER_SIZE_CLAMP);
  // Event and navigation both sit inside the gated action, so a press that gate does not let
  // through is not counted as a click on assigning.
  const assign = gate(() => {
    trackEvent(Analytics.EVENT_CATEGORY.ASSIGN_SUBBROKER_CTA, Analytics.EVENT_ACTION.CLICKED, {
      from: SELLER_CONSTANTS.MORTGAGE_DASHBOARD,
    });
    navigate('MORTGAGE_ASSIGN_SUBBROKER');
  });
  // Stands after the hooks on purpose, since React needs the same hooks to run in each render,
  // whether the team is empty or not.
  if (!shown.length) return <AssignSubBrokerEmptyCard onCTAPress={assign} />;

  const Caret = isWhole ? ChevronUp : ChevronDown;
  // The toggle is tied to the length of the full list, not of the part shown, so it stays in place
  // in both states. With the four rows the tests expect, a team of four has no toggle and a team
  // of five has one. Its key changes with isWhole, so each toggle mounts a new button.
  return (
    <DashboardSectionCard
      subtitle={SUBTITLES.ASSIGNED_SUBBROKER_CARD}
      testID="partnersTeam"
      title={HEADINGS.MANAGE_SUBBROKER}
    >
      <View style={styles.card}>
        {shown.map((item) => (
          <AssignedSubBrokerRow key={item.profileUUID} item={item} />
        ))}
        {assigned.length > DASHBOARD_SUBBROKER_SIZE_CLAMP && (
          <TextButton
            key={String(isWhole)}
            columnGap={4}
            onPress={toggle}
            renderRight={() => <Caret color={ROLES.light.accent} size={14} />}
            title={isWhole ? CTAS.SHOW_LESS_SUBBROKERS : CTAS.VIEW_ALL_SUBBROKERS}
          />
        )}
        <SolidButton
          marginTop={12}
          onPress={assign}
          testID="assignSubBroker"
          title={HEADINGS.ADD_SUBBROKERS}
        />
      </View>
    </DashboardSectionCard>
  );
};

/**
 * The empty card applies card and then empty, and the later style wins, so its top padding is 16
 * in place of 4. The filled card needs less because its rows bring 10 of their own.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, padding: 16, paddingTop: 4, borderRadius: 12, backgroundColor: ROLES.light.card },
  empty: { rowGap: 16, paddingTop: 16 },
  centred: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: ROLES.light.line,
  },
  texts: { flex: 1 },
});
