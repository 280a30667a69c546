/*
 * Mounts the modals of the plan page in one place and ties each to the shared page state from
 * useTP. A flag in that state opens a modal, and handlers of the same page object close it or
 * carry its result back. The item that some of them show comes from state.modalProps. The
 * questions differ from the rest: they are mounted only while open, together with a handler for
 * the back button.
 */
import { BackHandler } from '@tavreno/common/ui/sheets/BackHandler';
import { PromiseBundlingInfoModal } from '../kit/PromiseBundlingInfoModal';
import { useTP } from '../kit/useTP';
import { ApplyCouponModal } from '../planTable/ApplyCouponModal';
import { GstInfoModal } from '../planTable/GstInfoModal';
import { PlanContentModal } from '../planTable/PlanContentModal';
import { RmInfoModal } from '../planTable/RmInfoModal';
import { TpAllBenefitsModal } from '../planTable/TpAllBenefitsModal';
import { TpExitNudgeModal } from './TpExitNudgeModal';
import { TPLandingFaqs } from './TPLandingFaqs';

/** All that opens over the page that compares the plans. */
export const TpPlanModalHost = () => {
  const page = useTP();
  const { state } = page;
  // Undefined as long as nothing has been picked, so the modals that take it must cope with having
  // no item while they are hidden.
  const item = state.modalProps?.item;
  // A second press while it fades would open it again.
  const closeFaqs = (): void => page.setState({ isFaqModal: false });
  // The order matters for the questions: they come last among the siblings, and their BackHandler
  // exists only while they do, so the back button is left alone once they are closed.
  return (
    <>
      <ApplyCouponModal
        coupon={state.coupon}
        couponMetaInfo={state.rejectedCoupon}
        isCouponError={state.isCouponError}
        isInputLoader={state.isInputLoader}
        onApply={page.onApplyCoupon}
        onClose={page.onToggleApplyModal}
        resetCouponErrorState={page.resetCouponErrorState}
        visible={state.isApplyModal}
      />
      <PlanContentModal item={item} onClose={page.onToggleTPPlanModal} visible={state.isDetailModal} />
      <RmInfoModal
        item={state.modalProps ?? {}}
        onClose={page.onToggleRMInfoModal}
        visible={state.isInfoModal}
      />
      <GstInfoModal item={item} onClose={page.onToggleGstModal} visible={state.isGstInfoModal} />
      <TpAllBenefitsModal
        additionalBenefits={page.additionalBenefits}
        onClose={page.onToggleTpBenefits}
        visible={state.isTpBenefitsModal}
      />
      <TpExitNudgeModal
        discounts={page.discounts}
        isVisible={state.isLPExitModal}
        onBuy={page.onBuyTrial}
        onCross={page.onExitingNudge}
      />
      <PromiseBundlingInfoModal onClose={page.onTogglePromiseInfoModal} visible={state.isPromiseInfoModal} />
      {state.isFaqModal && (
        <>
          <BackHandler onBackPress={closeFaqs} />
          <TPLandingFaqs onClose={closeFaqs} onExpandQuestion={page.onFaqExpandQuestion} />
        </>
      )}
    </>
  );
};
