/*
 * Shows a partner's team as a searchable list, and sends the ticked members together with those
 * already assigned. The team, the assigned and the progress of sending come from the store, while
 * the search, the new ticks and whether this visit has sent anything are local. On coming to the
 * front the screen fetches what it lacks. Sending locks the ticks until it fails, which unlocks
 * them for another try, or succeeds, which opens a sheet. Closing that sheet sets isLeaving, and
 * the screen goes back once the sheet calls onGone.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { FieldError } from '../../../shared/FieldError';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { AssignSubbrokerSuccessSheet } from '../kit/AssignSubbrokerSuccessSheet';
import { SubbrokerSelectRow } from '../kit/SubbrokerSelectRow';
import { getAllSubbrokers, getAssignedSubBrokers, updateAssignedSubBrokers } from '../MortgageActions';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageSubbrokerSelector } from '../mortgageSubbroker';
import type { SubBrokerProfile } from '../partnerAnswers';

const { CTAS, HEADINGS, PLACEHOLDERS, SUBTITLES } = mortgageStrings;
const { NO_SUBBROKERS_TEXT, NO_SUBBROKERS_TITLE, NOTHING_FOUND } = SELLER_CONSTANTS;

/** Phone numbers are written in many ways. */
const unspaced = (text: string): string => text.toLowerCase().replace(/[\s-]/g, '');

/**
 * Both sides lose their spaces and hyphens, so '98765 432' finds '98765-43210'. An empty query
 * fits everybody, as each text includes the empty one.
 */
const fits =
  (query: string) =>
  ({ name, phoneNumber }: SubBrokerProfile): boolean =>
    unspaced(`${name} ${phoneNumber}`).includes(unspaced(query));

/** Lets a partner choose who of their team adds customers for them. Who does so already goes on. */
export const AssignSubBrokerScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const team = useSellerSelector(MortgageSubbrokerSelector.getAllSubbrokers);
  const assigned = useSellerSelector(MortgageSubbrokerSelector.getAssignedSubbrokersIdMap);
  const listsStatus = useSellerSelector(MortgageSubbrokerSelector.getListsStatus);
  const assignment = useSellerSelector(MortgageSubbrokerSelector.getAssignment);
  const [query, setQuery] = useState('');
  // Holds new ticks only. Those already assigned are kept out by press and by free, and are added
  // again in submit.
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const [hasSent, setSent] = useState(false);
  const [isLeaving, setLeaving] = useState(false);

  // Fetches both lists, since a row needs the member as well as whether they are assigned already.
  // The screen also gets this function when loading has failed.
  const ask = (): void => {
    dispatch(getAllSubbrokers());
    dispatch(getAssignedSubBrokers());
  };
  const isInFront = useIsFocused();
  // An effect event sees the latest status and team without making the effect depend on them. As
  // dependencies they would start a loop for an empty team: each answer would run the effect, find
  // nobody and ask again.
  const begin = useEffectEvent((): void => {
    // From an empty list one goes to the team’s page, and comes back with somebody.
    if (listsStatus !== 'success' || team.length === 0) ask();
  });
  // Runs on mounting and whenever the focus changes, and asks only when the screen is in front.
  useEffect(() => {
    if (isInFront) begin();
  }, [isInFront]);

  // An earlier visit may have left its own.
  const sending = hasSent ? assignment.status : 'init';
  // After a failure one may change the ticks and send again. While sending, and after success, the
  // ticks stay as they were sent and the button is busy.
  const isChoosing = sending === 'init' || sending === 'error';
  const error =
    sending === 'error'
      ? textOf(fieldsOf(assignment.error).message) || SELLER_CONSTANTS.ERROR_MSG
      : undefined;

  const shown = team.filter(fits(query));
  // Only members that the search shows and that are not assigned yet. Selecting all therefore
  // leaves alone the ticks of those whom the search hides.
  const free = shown.map(({ profileUUID }) => profileUUID).filter((id) => !assigned[id]);
  // True for an empty list too, but the button that reads it is drawn only when somebody is free.
  const hasAll = free.every((id) => chosen.includes(id));

  /** Ticks them, or takes their ticks away. */
  const turn = (ids: readonly string[], isTicked: boolean): void => {
    if (!isChoosing) return;
    // Any change of ticks puts the status back to 'init' for this visit, which takes away the
    // error of the last try.
    setSent(false);
    // Taking the ids out before adding them keeps each one single: with a and b chosen, ticking b
    // and c gives a, b, c.
    const others = chosen.filter((id) => !ids.includes(id));
    setChosen(isTicked ? [...others, ...ids] : others);
  };
  // Members who are already assigned cannot be unticked here, so a press on them does nothing.
  const press = (id: string): void => {
    if (!assigned[id]) turn([id], !chosen.includes(id));
  };
  const submit = (): void => {
    // From here on the store's status counts as this visit's own. With x and y assigned and z
    // ticked, x, y and z are sent; with no tick, the list is empty.
    setSent(true);
    // Nobody new is nothing to send.
    dispatch(updateAssignedSubBrokers(chosen.length ? [...Object.keys(assigned), ...chosen] : []));
  };
  // The person may have left while the sheet was closing. Going back without this check could then
  // take them one screen too far.
  const leave = (): void => {
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <Screen
      failed={listsStatus === 'error' && isChoosing && ask}
      footer={
        team.some(({ profileUUID }) => !assigned[profileUUID]) && (
          <View style={styles.footer}>
            <FieldError error={error} />
            <PrimaryButton
              isBusy={!isChoosing}
              onPress={submit}
              testID="submitAssignment"
              title={CTAS.SUBMIT}
            />
          </View>
        )
      }
      // What an earlier visit has sent must come first: each change names everybody.
      loading={(listsStatus !== 'success' || assignment.status === 'pending') && isChoosing}
      scroll={false}
      testID="assignSubBrokers"
      title={HEADINGS.ASSIGN_SUBBROKER}
    >
      {team.length === 0 ? (
        <Notice
          buttonTitle={SELLER_CONSTANTS.YOUR_TEAM}
          onPress={() => navigation.navigate('SUB_BROKER_MANAGEMENT')}
          text={NO_SUBBROKERS_TEXT}
          title={NO_SUBBROKERS_TITLE}
        />
      ) : (
        <>
          <View style={styles.top}>
            <RoleText tone="quiet">{SUBTITLES.ASSIGN_SUBBROKER_FORM}</RoleText>
            <SearchBox
              name={PLACEHOLDERS.SEARCH_SUBBROKERS}
              onChangeText={setQuery}
              testID="searchSubBrokers"
              value={query}
            />
            {free.length > 0 && (
              <PressArea
                key={String(hasAll)}
                hitSlop={12}
                onPress={() => turn(free, !hasAll)}
                style={styles.all}
                testID="selectAllSubBrokers"
              >
                <RoleText tone="accent">{hasAll ? CTAS.CLEAR_ALL : CTAS.SELECT_ALL}</RoleText>
              </PressArea>
            )}
          </View>
          <FlatList
            ListEmptyComponent={
              <RoleText style={styles.none} tone="quiet">
                {NOTHING_FOUND}
              </RoleText>
            }
            contentContainerStyle={styles.list}
            data={shown}
            extraData={chosen}
            keyExtractor={({ profileUUID }) => profileUUID}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <SubbrokerSelectRow
                isPreAssigned={assigned[item.profileUUID]}
                isSelected={chosen.includes(item.profileUUID)}
                name={item.name}
                onPress={press}
                phoneNumber={item.phoneNumber}
                profileUUID={item.profileUUID}
              />
            )}
          />
        </>
      )}
      <AssignSubbrokerSuccessSheet
        isVisible={sending === 'success' && !isLeaving}
        onCTAPress={() => setLeaving(true)}
        onGone={leave}
        toggleBottomSheet={() => setLeaving(true)}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  top: { rowGap: 12, padding: 16, paddingBottom: 4 },
  all: { alignSelf: 'flex-end' },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  none: { marginVertical: 16, textAlign: 'center' },
  footer: { rowGap: 4, padding: 16, paddingTop: 4 },
});
