/*
 * Shows the bought plan as a scrolling page of sections over a backdrop, with the modal host and
 * the questions beside them. While the screen has focus, it lends layoutConfigHandler a handle
 * through which a section can be scrolled to by index. Sections report their own layouts there
 * under their ids, and the screen measures them anew for each scroll. Each section has its own
 * error boundary, so one that throws while rendering doesn't take the others down.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { ErrorBoundary } from '@tavreno/common/ui/screens/ErrorBoundary';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { getPostPurchaseBundleAction } from '../premiumPlanActions';
import { TpNpsTrigger } from '../rating/TpNpsTrigger';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { layoutConfigHandler, type DashboardList } from './layoutConfigHandler';
import { TP_DASHBOARD_SECTIONS } from './TP_DASHBOARD_SECTIONS';
import { TpDashboardBackground } from './TpDashboardBackground';
import { TpDashboardModalHost } from './TpDashboardModalHost';
import { useUpgradeOffer } from './useUpgradeOffer';

/** One at a time: whether the buyer wants a better plan, then what the host has to say, and how they like theirs. */
const Questions = () => {
  // While this is false, notifications are disabled and the rating trigger isn't mounted, so
  // neither can come up together with the upgrade offer.
  const isFree = useUpgradeOffer();
  useInAppNotificationOnFocus({ screenName: 'TP_DASHBOARD', disableInAppNotification: !isFree });
  return isFree && <TpNpsTrigger />;
};

/** What somebody has of the plan that they have bought. Its sections ask for what they show. */
export const TpDashboardScreen = () => {
  const dispatch = useSuiteDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const planId = useSuiteSelector(TpPlanSelectors.getTpCurrentPlanOpportunityId);
  const scroller = useRef<ScrollView>(null);
  // Wraps the sections inside the scroll view and moves with them, so its measured position tells
  // how far the page has scrolled. Being not collapsable keeps it a native view that can be
  // measured.
  const content = useRef<View>(null);

  // Nothing is asked for until the plan's id is known, and another id asks again.
  useEffect(() => {
    if (planId !== undefined) dispatch(getPostPurchaseBundleAction());
  }, [dispatch, planId]);

  useFocusEffect(
    useCallback(() => {
      // Gives a plain ScrollView the scrollToIndex call of a list.
      const list: DashboardList = {
        scrollToIndex: async ({ index, animated }) => {
          const row = TP_DASHBOARD_SECTIONS.find((section) => section.index === index);
          // An index that no row has, or a section that hasn't registered a layout, gives
          // undefined here, and the scroll is skipped.
          const [section, page] = await Promise.all([
            row && layoutConfigHandler.getLayout(row.id)?.getLayoutConfigs(),
            layoutConfigHandler.getLayoutHandler(content)(),
          ]);
          // The difference is the section's offset within the content, however far the page has
          // scrolled. With the section at 500 and the content at -300, it scrolls to 500 + 300 =
          // 800.
          if (section && page) scroller.current?.scrollTo({ y: section.y - page.y, animated });
        },
      };
      const parent = layoutConfigHandler.getParentRef();
      parent.current = list;
      return () => {
        // Another dashboard may have put its own list here in the meantime, and that one has to
        // stay.
        if (parent.current === list) parent.current = null;
      };
    }, []),
  );

  return (
    <DarkLook value>
      <View style={[styles.page, { paddingTop: top }]} testID="tavrenoPremium">
        <StatusBarView backgroundColor={COLORS.russianViolet} barStyle="light-content" />
        <TpDashboardBackground />
        <ScrollView
          ref={scroller}
          contentContainerStyle={{ paddingBottom: bottom }}
          showsVerticalScrollIndicator={false}
        >
          <View ref={content} collapsable={false}>
            {TP_DASHBOARD_SECTIONS.map(({ id, index, Component }) => (
              <ErrorBoundary key={id} name={id}>
                <Component index={index} />
              </ErrorBoundary>
            ))}
          </View>
        </ScrollView>
        <TpDashboardModalHost />
        <Questions />
      </View>
    </DarkLook>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.russianViolet } });
