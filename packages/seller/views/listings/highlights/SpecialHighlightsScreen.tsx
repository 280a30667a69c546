/*
 * Lets a seller choose up to four highlights for a listing, either while marking it or later. The
 * list of all highlights comes from the store and is fetched on opening if it isn't there yet.
 * Choices live in this screen's own state until they are saved; closing the screen drops them.
 * Saving and skipping both dispatch a change built from the route's params and then leave.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getHighlights, haveHighlightsFailed, type Highlight } from '../extras/highlights';
import { fetchHighlightsList, updatedHighLights } from '../listingActions';
import { highlightsChange } from './highlightsChange';
import { CheckRow } from '../../shared/CheckRow';
import type { HighlightsRoutes } from './highlightsRoutes';

const {
  ADD_HIGHLIGHTS_TITLE,
  OUT_OF_TEXT_HIGHLIGHTS,
  SKIP,
  ADD_HIGHLIGHTS_CTA,
  SAVE_CHANGES_CTA,
  HIGHLIGHTS_ERROR_MESSAGE,
  SOURCE_MARK_ZIRERUZI,
  SOURCE_MARK_TE_PRO,
} = SELLER_CONSTANTS;
const { PREMIER } = Analytics.EVENT_CATEGORY;
const { HIGHLIGHTS_MODAL_SHOWN, HIGHLIGHTS_ADDED, HIGHLIGHTS_SKIPPED } = Analytics.EVENT_ACTION;

/**
 * The limit on choices. `toggle` enforces it, so a longer list handed in by the route isn't cut.
 */
const MOST = 4;

/** By their names. A search finds words that begin with its text. */
export const findHighlights = (all: readonly Highlight[], text: string): Highlight[] => {
  // Spaces around the text don't count. An empty text leaves a single space to look for, which
  // every name has in front, so the whole list shows.
  const wanted = text.trim().toLowerCase();
  const named = all.map((one) => ({ one, name: one.name.toLowerCase() }));
  // The space put before both makes a match start at a word: "pool" finds "Swimming pool", "ool"
  // doesn't. `toSorted` returns a new array, so the list from the store keeps its order.
  return named
    .filter(({ name }) => ` ${name}`.includes(` ${wanted}`))
    .toSorted((a, b) => a.name.localeCompare(b.name))
    .map(({ one }) => one);
};

/** Which selling points a listing is marked with. */
export const SpecialHighlightsScreen = ({
  route: { params },
}: {
  route: { params: HighlightsRoutes['ADD_HIGHLIGHTS'] };
}) => {
  const { source, zireruziHighlights, isTEPro } = params;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const all = useSellerSelector(getHighlights);
  const hasFailed = useSellerSelector(haveHighlightsFailed);
  // Read once, when the screen opens. Ids may come as text, and as numbers they match those of the
  // list in `chosen.includes`.
  const [chosen, setChosen] = useState<readonly number[]>(() => (zireruziHighlights ?? []).map(Number));
  const [searchText, setSearchText] = useState('');
  // While a listing is being marked, highlights can be skipped and the main button has another
  // title.
  const isMarking = source === SOURCE_MARK_ZIRERUZI || source === SOURCE_MARK_TE_PRO;

  const load = (): void => void dispatch(fetchHighlightsList());
  // As an effect event it sees current values without being a dependency, so the effect runs on
  // opening and not again when the list arrives. A list already in the store isn't fetched again.
  const open = useEffectEvent(() => {
    trackEvent(PREMIER, HIGHLIGHTS_MODAL_SHOWN);
    if (!all.length) load();
  });
  useEffect(() => open(), []);

  const toggle = (id: number): void => {
    // Removal is tested first, so a choice can be taken back even at the limit. With four chosen,
    // a fifth brings up the message and changes nothing.
    if (chosen.includes(id)) setChosen(chosen.filter((other) => other !== id));
    else if (chosen.length >= MOST) dispatch(showNewToast(HIGHLIGHTS_ERROR_MESSAGE));
    else setChosen([...chosen, id]);
  };
  const leave = (): void => leaveScreen(navigation);
  const save = (highlights: readonly number[] | undefined, event: string): void => {
    // The change is dispatched before leaving, and the screen doesn't wait for its outcome.
    // Skipping passes undefined, which tells it apart from a list of choices. For TE Pro no event
    // is tracked.
    dispatch(updatedHighLights(highlightsChange(params, highlights)));
    leave();
    if (!isTEPro) trackEvent(PREMIER, event);
  };

  // Saving needs at least one choice. The count is a live region, so screen readers announce it
  // when it changes.
  const renderFooter = () => (
    <View style={styles.footer}>
      <RoleText accessibilityLiveRegion="polite" style={styles.count}>
        {`${chosen.length} ${OUT_OF_TEXT_HIGHLIGHTS}`}
      </RoleText>
      {isMarking && (
        <AppButton
          backgroundColor={ROLES.light.card}
          onPress={() => save(undefined, HIGHLIGHTS_SKIPPED)}
          testID="skipHighlights"
          title={SKIP}
          titleColor={ROLES.light.accent}
        />
      )}
      <PrimaryButton
        disabled={!chosen.length}
        onPress={() => save(chosen, HIGHLIGHTS_ADDED)}
        style={styles.button}
        testID="saveHighlights"
        title={isMarking ? ADD_HIGHLIGHTS_CTA : SAVE_CHANGES_CTA}
      />
    </View>
  );

  // An error shows only while there is no list, and `load` is handed over with it; a list already
  // there stays in use after a failed fetch. `extraData` tells the list that its rows also depend
  // on `chosen`, and taps reach a row while the keyboard is open instead of just closing it.
  return (
    <Screen
      failed={hasFailed && !all.length && load}
      footer={renderFooter()}
      headerRight={
        <PressArea accessibilityLabel="Close" hitSlop={12} onPress={leave} style={styles.close}>
          <X color={ROLES.light.text} size={24} />
        </PressArea>
      }
      loading={!all.length}
      scroll={false}
      testID="specialHighlights"
      title={ADD_HIGHLIGHTS_TITLE}
    >
      <View style={styles.search}>
        <SearchBox
          autoFocus
          name="Search for Special Highlights"
          onChangeText={setSearchText}
          testID="searchHighlights"
          value={searchText}
        />
      </View>
      <FlatList
        ListEmptyComponent={
          <RoleText style={styles.empty} tone="quiet">
            No highlight begins with these letters.
          </RoleText>
        }
        data={findHighlights(all, searchText)}
        extraData={chosen}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="always"
        renderItem={({ item: { id, name } }) => (
          <CheckRow isChosen={chosen.includes(id)} name={name} onPress={() => toggle(id)} />
        )}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  close: { paddingHorizontal: 16 },
  search: { padding: 16, borderBottomWidth: 1, borderColor: ROLES.light.line },
  empty: { padding: 24, textAlign: 'center' },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
  },
  count: { flexGrow: 1 },
  button: { paddingHorizontal: 16 },
});
