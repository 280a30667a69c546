/*
 * Lets a broker search the team, pick one person and hand over to them either one listing or
 * everything of somebody who is being removed. Whether the route carries a listing decides the
 * wording, the request and the ending. The search runs once on opening and again on each change of
 * the text; its answers come back through the store, and the rows are drawn from there. With a
 * listing, success shows a toast and goes back; without one, success opens a sheet, and closing
 * that sheet goes back. Leaving the screen empties the stored results.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getParentBroker } from './getParentBroker';
import { RemovalSuccess } from './RemovalSuccess';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import type { SubBrokerRecord } from './SubBrokerRecord';
import { SuccessorRow } from './SuccessorRow';
import {
  getSearchedSubBrokers,
  setSearchedSubBrokers,
  unlinkSubBroker,
  validateReassignListing,
} from './teamActions';
import type { TeamRoutes } from './teamRoutes';

const {
  HAND_OVER,
  LISTING_HANDED_OVER,
  NOTHING_FOUND,
  REMOVE_AND_HAND_OVER,
  SEARCH_TEAM,
  WHO_GETS_LISTING,
  WHO_LEAVES,
  WHO_TAKES_OVER,
} = SELLER_CONSTANTS;

interface TeamTakeoverScreenProps {
  route: { params: TeamRoutes['TEAM_TAKEOVER'] };
}

/** Asks a broker who looks after a listing from now on, or after all of somebody who leaves. */
export const TeamTakeoverScreen = ({ route: { params } }: TeamTakeoverScreenProps) => {
  const { from, listing } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const parentBroker = useSellerSelector(getParentBroker);
  const found = useSellerSelector(SubBrokerManagementSelectors.getSearchedSubBrokersList);
  // A late answer to the search before may still hold them.
  const people = found.filter(({ uuid }) => uuid !== from.uuid);
  const { status } = useSellerSelector(SubBrokerManagementSelectors.getRequests).search;
  const [query, setQuery] = useState('');
  // The id is kept and not the record, because each search replaces the records. Empty means that
  // nobody has been picked yet.
  const [chosenId, setChosen] = useState('');
  // Set back on failure alone: after a success the rows stay disabled until the screen goes, so
  // the choice can't change behind the sheet.
  const [isBusy, setBusy] = useState(false);
  const sheet = useSheet({
    onClosed: () => {
      // It also closes when its screen goes.
      if (navigation.isFocused()) navigation.goBack();
    },
  });
  // Looked up anew on each render. If a search no longer holds the picked person, this is
  // undefined and the button is disabled; if a later search brings them back, they are picked
  // again without a press.
  const chosen = people.find(({ uuid }) => uuid === chosenId);

  const search = (text: string): void => {
    // The text is trimmed for the request while the field keeps it as typed, so " Ann " is asked
    // for as "Ann". An empty query is sent as well; it is what the screen opens with.
    const asked = { query: text.trim(), childUUID: from.uuid, isReassignFlow: true, parentBroker };
    dispatch(getSearchedSubBrokers(asked));
  };
  // As an effect event it reads the current from and parentBroker without being a dependency. Were
  // search itself listed below, the effect would run on each render, emptying the list and asking
  // again.
  const begin = useEffectEvent(() => search(''));
  useEffect(() => {
    begin();
    // The next search is about somebody else.
    return () => void dispatch(setSearchedSubBrokers({ searchedSubBrokers: [] }));
  }, [dispatch]);

  // Without a listing, from is unlinked and the picked person named as the new profile. With one,
  // from is left out of the body and the listing is named by its id.
  const handOver = ({ uuid, name }: SubBrokerRecord): void => {
    const onFailed = (): void => setBusy(false);
    setBusy(true);
    if (!listing) {
      const body = { child_profile_uuid: from.uuid, new_profile_uuid: uuid };
      dispatch(unlinkSubBroker({ body, onSuccess: sheet.open, onFailed }));
      return;
    }
    const { id, service, isCommercial } = listing;
    // The answer may come after the broker has left. The toast is still shown then, but going back
    // is skipped, as it would take away some other screen.
    const onSuccess = (): void => {
      dispatch(showNewToast(`${LISTING_HANDED_OVER} ${name}`));
      if (navigation.isFocused()) navigation.goBack();
    };
    const body = { new_profile_uuid: uuid, service, is_commercial: isCommercial };
    dispatch(validateReassignListing({ id, body, onSuccess, onFailed }));
  };

  // Called for an element and not passed as a component: as a function made anew on each render,
  // it would count as a new component type and be mounted again each time. The list shows it when
  // people is empty, which is also the case if the one hit was from. Before the first answer the
  // status is neither error nor success, so the spinner shows.
  const renderEmpty = () => {
    if (status === 'error') return <TryAgain onPress={() => search(query)} style={styles.empty} />;
    if (status === 'success')
      return (
        <RoleText style={styles.empty} tone="quiet">
          {NOTHING_FOUND}
        </RoleText>
      );
    return (
      <Loading style={styles.empty}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  };

  return (
    <Screen
      footer={
        <PrimaryButton
          disabled={!chosen}
          isBusy={isBusy}
          onPress={() => chosen && handOver(chosen)}
          style={styles.button}
          testID="handOver"
          title={listing ? HAND_OVER : REMOVE_AND_HAND_OVER}
        />
      }
      scroll={false}
      testID="teamTakeover"
      title={WHO_TAKES_OVER}
    >
      <View style={styles.top}>
        <RoleText tone="quiet">{listing ? WHO_GETS_LISTING : `${from.name ?? ''} ${WHO_LEAVES}`}</RoleText>
        <SearchBox
          name={SEARCH_TEAM}
          onChangeText={(text) => {
            // The text is handed on to search directly, since query still has its old value until
            // the next render.
            setQuery(text);
            search(text);
          }}
          testID="searchTeam"
          value={query}
        />
      </View>
      <FlatList
        ListEmptyComponent={renderEmpty()}
        accessibilityRole="radiogroup"
        data={people}
        extraData={chosenId}
        keyExtractor={({ uuid }) => uuid}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <SuccessorRow
            isChosen={item.uuid === chosenId}
            isDisabled={isBusy}
            onPress={() => setChosen(item.uuid)}
            person={item}
          />
        )}
      />
      <Sheet sheet={sheet}>
        <RemovalSuccess
          name={from.name ?? ''}
          onClose={() => sheet.close('button')}
          selectedSubBroker={from}
        />
      </Sheet>
    </Screen>
  );
};

const styles = StyleSheet.create({
  top: { rowGap: 12, padding: 16 },
  empty: { margin: 16, textAlign: 'center' },
  button: { margin: 16 },
});
