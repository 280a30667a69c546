/*
 * Lays out the plan page: a header, the table head, the table and a loader in one scrolling
 * column, with the buy bar and the modals outside it. Everything hangs on whether products have
 * come in. Before that, the header and the loader stand alone; afterwards the head sticks, the bar
 * appears and the loader only covers the table during a further load.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { SAFE_AREA_EDGES } from '@tavreno/common/shared/constants/layout';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { PAGE_COLOUR } from '../kit/TpCommonPageStyles';
import { TpFloatingBuyBar } from '../kit/TpFloatingBuyBar';
import { useTP } from '../kit/useTP';
import { TableContent } from '../planTable/TableContent';
import { TableHead } from '../planTable/TableHead';
import { TpPromiseBundlingCell } from '../planTable/TpPromiseBundlingCell';
import { PlanPaymentNotices } from '../purchase/PlanPaymentNotices';
import { TpPlanPageHeader } from './header/TpPlanPageHeader';
import { TpContentLoader } from './TpContentLoader';
import { TpPlanModalHost } from './TpPlanModalHost';

/**
 * Place of the table head among the children of the ScrollView: 0 is the page header, 1 the head,
 * 2 the body. Putting another child before it means changing this number.
 */
const HEAD = 1;

interface TpPlanPageLayoutProps {
  variant: string;
  fromPage?: string;
}

/** The table scrolls, its head stays in sight, and the button that buys lies beneath. */
export const TpPlanPageLayout = ({ variant, fromPage }: TpPlanPageLayoutProps) => {
  const { state, onBackArrowClick, onTryAgain } = useTP();
  // Without plans the head is not rendered and the body moves up to place 1, so the sticky list
  // has to be empty then, or the body itself would stick. The loader comes after the table in the
  // same View, so as an overlay it covers the table but not the header above.
  const hasPlans = state.products.length > 0;
  useInAppNotificationOnFocus({ screenName: 'TP_TELESALES_PAGE' });
  return (
    <DarkLook value>
      <SafeAreaView edges={SAFE_AREA_EDGES.EXCLUDE_BOTTOM_EDGES} style={styles.page} testID="tpPlanPage">
        <StatusBarView backgroundColor={PAGE_COLOUR} barStyle="light-content" />
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={hasPlans ? [HEAD] : []}
          style={styles.scroll}
        >
          <View>
            <TpPlanPageHeader fromPage={fromPage} onBackArrow={onBackArrowClick} />
            <PlanPaymentNotices />
          </View>
          {hasPlans && (
            <View style={styles.head}>
              <TableHead />
            </View>
          )}
          <View>
            {hasPlans && <TableContent variant={variant} />}
            <TpContentLoader
              isContentError={state.isContentError}
              isContentShow={state.isContentShow}
              isOver={hasPlans}
              onTryAgain={onTryAgain}
            />
          </View>
        </ScrollView>
        {hasPlans && <TpFloatingBuyBar above={<TpPromiseBundlingCell />} isFaqComp />}
        <TpPlanModalHost />
      </SafeAreaView>
    </DarkLook>
  );
};

/**
 * The head has its own background because the rows of the table pass beneath it once it sticks.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE_COLOUR },
  scroll: { flex: 1 },
  head: { backgroundColor: PAGE_COLOUR },
});
