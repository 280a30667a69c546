/*
 * Offers the categories of a payment in a bottom sheet and sends the chosen one on its way. Bills
 * leave for their own modal, a repeated order goes straight to onPaymentCardPressed under its new
 * category, and anything else goes on to the form once the store has the category and its
 * services. Choosing and closing share the hasChosen ref: when it is set, further presses are
 * ignored and the closing sheet no longer goes back by itself.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetHandle,
} from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { openPayBillsModal } from '../bills/openPayBillsModal';
import { fendlowCategoryOptions, parseTopServicesData } from '../categories/categoryOptions';
import { usePOCLandingContext } from '../payment/usePOCLandingContext';
import { EC } from '../shared/payRentEvents';
import { setSelectedPaymentOption, setTopServices } from '../state/POCActions';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { getCategorySections } from './categorySections';
import { homeEvents } from './homeEvents';
import { homeStrings } from './homeStrings';
import { RUPaymentOptionsPurifyScreen } from './RUPaymentOptionsPurifyScreen';

interface NewPaymentModalProps {
  route: { params?: SuiteRoutes['NEW_PAYMENT_MODAL'] };
}

/** The sheet with which a new payment begins, or one that can't be repeated in its category. */
export const NewPaymentModal = ({ route: { params } }: NewPaymentModalProps) => {
  // Opened without params, the sheet begins a plain new payment: the form flow and no order.
  const { flow = pocPaymentFlows.PAYMENT_FORM, orderDetail } = params ?? {};
  const { dispatch, getState } = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  // A ref and not state, because a second press or the close handler must see the change at once,
  // without waiting for a render.
  const hasChosen = useRef(false);
  const { isPaying, onPaymentCardPressed } = usePOCLandingContext();
  const sections = useSuiteSelector(getCategorySections);
  const exhausted = useSuiteSelector(POCSelectors.getExhaustedCategory);
  const isMonthUsedUp = useSuiteSelector(POCSelectors.getIsMaxMonthlyLimitExhausted);
  const usedUp = useSuiteSelector(
    (state) => POCSelectors.getFendlowSectionsData(state)[orderDetail?.rentTypeId ?? 0]?.rentType,
  );

  // Needs both the flow and an order. With the flow alone nothing is filtered and the choice leads
  // to the form.
  const isRepeated = flow === pocPaymentFlows.PAY_AGAIN_CARD && orderDetail;
  // Bills are no rent, and have no limit of ours.
  const offered = isRepeated
    ? sections.map((section) => ({
        ...section,
        options: section.options.filter(({ id }) => id !== fendlowCategoryOptions.bills),
      }))
    : sections;
  // With options 3 and 5 offered, exhausted {3} gives false and {3, 5} gives true. A section left
  // empty by the filter above counts as used up, so it can't keep the others from deciding.
  const isAllUsedUp =
    isMonthUsedUp || offered.every(({ options }) => options.every(({ id }) => exhausted.has(id)));

  // The mark must be set before the close begins, or onModalClose would go back as well as running
  // next.
  const leaveFor = (next: () => void): void => {
    hasChosen.current = true;
    sheet.current?.closeModal(next);
  };

  const choose = (category: CategoryOption): void => {
    if (isPaying || hasChosen.current) return;
    const label = { [homeEvents.RENT_TYPE]: category.type };
    trackEvent(EC.PAY_NEW_FLOW, homeEvents.CATEGORY_HIGHLIGHT_CLICKED, {
      ...label,
      [homeEvents.DISCOUNT]: category.tag,
    });
    // The sheet's own route is removed here, since onModalClose leaves it alone after a choice.
    if (category.id === fendlowCategoryOptions.bills) {
      leaveFor(() => {
        navigation.goBack();
        openPayBillsModal();
      });
      return;
    }
    trackEvent(EC.POC_HOME_PAGE, homeEvents.POC_CTA_CLICKED, label);
    trackEvent(EC.PAY_NEW_FLOW, homeEvents.FLOW_OPENED);
    // The options are read from the store at the press, not subscribed to. Both dispatches come
    // before either way on, so the category is already in the store by then.
    dispatch(setTopServices(parseTopServicesData(category, POCSelectors.getFendlowOptions(getState()))));
    dispatch(setSelectedPaymentOption(category));
    // A repeated order leaves the sheet open and hasChosen unset, so isPaying is what holds back a
    // second press. The form replaces this route, so going back from it doesn't return to the
    // sheet.
    if (isRepeated) void onPaymentCardPressed({ ...orderDetail, rentTypeId: category.id }, flow, null, true);
    else leaveFor(() => navigation.replace('FENDLOW_FORM_MODAL', { flow }));
  };

  return (
    <DraggableBottomSheet
      ref={sheet}
      backgroundColor={ROLES.dark.page}
      fixedHeight={isAllUsedUp ? undefined : 0.8 * getHeight()}
      onModalClose={() => {
        // Only a sheet closed without a choice goes back, and only while its route is in front.
        // Otherwise goBack could take away another screen.
        if (!hasChosen.current && navigation.isFocused()) navigation.goBack();
      }}
      useBottomInset
    >
      <DarkLook value>
        <RUPaymentOptionsPurifyScreen
          data={{
            title: isAllUsedUp ? homeStrings.allUsedTitle : homeStrings.whatFor,
            text: isAllUsedUp
              ? homeStrings.allUsed
              : isRepeated && usedUp
                ? homeStrings.payAsOther(usedUp)
                : undefined,
            sections: offered,
            isAllUsedUp,
          }}
          onPaymentCategoryPress={choose}
        />
      </DarkLook>
    </DraggableBottomSheet>
  );
};
