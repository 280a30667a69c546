/*
 * Shows the pinnings of one package, filtered by status, in a paged list whose status tabs slide
 * away on scrolling. The package comes from usePinningPackage; its id and the chosen status form
 * the key under which the list is read from the store, loaded, continued and retried. Choosing
 * another tab changes that key, and so starts a new load. Without a package, a notice leads to the
 * packages screen instead.
 */
import { useCallback, useState, type ReactNode } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  clamp,
  interpolate,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CollapsingList, CollapsingPageContext } from '../../listings/ownPage/CollapsingPage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { ALL_PINNINGS } from './normalizeStatusCounts';
import { NoPinningsView } from './NoPinningsView';
import { getNpPinnings, npPinningsActions, pinningsKey } from './npPinnings';
import { PinnedProjectCard } from './PinnedProjectCard';
import { getPinningStatusWiseCount } from './pinningActions';
import { PinningStatusTabs } from './PinningStatusTabs';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { SlotDetailsHeader } from './SlotDetailsHeader';
import { usePinningPackage } from './usePinningPackage';

const {
  ADD_NEW_PROJECT_PINNING,
  NO_PACKAGE,
  NO_PACKAGE_TEXT,
  PINNED_PROJECTS,
  PINNINGS_FAILED,
  SEE_PACKAGES,
} = PINNING_TEXTS;

/** A list whose top goes up with it, and leaves a line behind. */
const CollapsingTop = ({ top, children }: { top: ReactNode; children: ReactNode }) => {
  // Measured in onLayout and passed on as top through the context, so that the list can know how
  // much of its start the absolutely placed top covers.
  const [height, setHeight] = useState(0);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  // Before the first layout the height is 0, and the floor of 1 keeps the interpolation range from
  // collapsing to [0, 0].
  const way = Math.max(1, height);
  // With a height of 120, an offset of 50 moves the top up by 50, and 300 moves it by 120 and no
  // further. A negative offset, as in a bounce, leaves it in place.
  const moves = useAnimatedStyle(() => ({ transform: [{ translateY: -clamp(offset.get(), 0, way) }] }));
  // The divider reaches its full height of 1 just as the top is gone: for a way of 120, an offset
  // of 60 gives 0.5 for both height and opacity.
  const grows = useAnimatedStyle(() => {
    const shown = interpolate(offset.get(), [0, way], [0, 1], 'clamp');
    return { height: shown, opacity: shown };
  });
  return (
    <View style={styles.pane}>
      <CollapsingPageContext value={{ scroller, offset, top: height }}>{children}</CollapsingPageContext>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.top, moves]}
      >
        {top}
      </Animated.View>
      <Animated.View style={[styles.divider, grows]} />
    </View>
  );
};

/** What a package has put first, and the way to put more there. */
export const BrokerVisibilitySlotDetails = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { opportunityId, found, ifAnyLeft } = usePinningPackage();
  const [status, setStatus] = useState(ALL_PINNINGS);
  // This key also serves as the React key of CollapsingTop, so another status mounts it anew, with
  // its offset back at 0.
  const key = pinningsKey({ opportunityId, status });
  const list = useSellerSelector((state) => getNpPinnings(state, key));

  // useFocusEffect runs this on each focus and again when the callback changes while focused.
  // Without useCallback it would be a new function, and thus a new load, at every render.
  const load = useCallback((): void => {
    if (!opportunityId) return;
    dispatch(getPinningStatusWiseCount({ opportunityId }));
    dispatch(npPinningsActions.open({ opportunityId, status }, key));
  }, [dispatch, key, opportunityId, status]);
  useFocusEffect(load);

  // This return has to stay below the hooks, since React needs them in the same order at each
  // render.
  if (!found)
    return (
      <Screen title={PINNED_PROJECTS}>
        <Notice
          buttonTitle={SEE_PACKAGES}
          onPress={() => navigation.replace('MY_PACKAGES_SCREEN')}
          text={NO_PACKAGE_TEXT}
          title={NO_PACKAGE}
        />
      </Screen>
    );

  // An expired package offers no way to add: the footer button goes, and NoPinningsView hides its
  // own. For other packages the footer waits until the list has items, because the empty view
  // brings the same button.
  const isExpired = found.status === SELLER_CONSTANTS.PACKAGE_STATUS_EXPIRED;
  // The navigation is handed over as a callback, so ifAnyLeft decides whether it runs.
  const add = (): void => ifAnyLeft(() => navigation.navigate('SEARCH_PINNING_PROJECT'));
  return (
    <Screen
      footer={
        !isExpired &&
        list.items.length > 0 && (
          <PrimaryButton
            onPress={add}
            style={styles.button}
            testID="addPinning"
            title={`+ ${ADD_NEW_PROJECT_PINNING}`}
          />
        )
      }
      header={
        <SlotDetailsHeader
          title={PINNED_PROJECTS}
          totalPinning={found.totalCap}
          usedPinning={found.total_pinnings_consumed}
        />
      }
      scroll={false}
      testID="pinnings"
    >
      <CollapsingTop key={key} top={<PinningStatusTabs setStatus={setStatus} status={status} />}>
        <PagedListView
          List={CollapsingList}
          empty={<NoPinningsView isPinningExpired={isExpired} onAddNewPinning={add} />}
          failureText={PINNINGS_FAILED}
          idOf={({ id }) => id}
          list={list}
          onMore={() => dispatch(npPinningsActions.more(key))}
          onTryAgain={() => dispatch(npPinningsActions.tryAgain(key))}
          renderItem={(pinning) => <PinnedProjectCard pinning={pinning} />}
        />
      </CollapsingTop>
    </Screen>
  );
};

const styles = StyleSheet.create({
  pane: { flex: 1, overflow: 'hidden', backgroundColor: ROLES.light.page },
  top: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: ROLES.light.page },
  divider: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: ROLES.light.quiet },
  button: { marginHorizontal: 16, marginVertical: 12 },
});
