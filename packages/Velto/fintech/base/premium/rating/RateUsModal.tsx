/*
 * Collects a rating with a comment in a dashboard sheet and sends it as feedback about the
 * dashboard. `send` wraps the submit action in a promise, so its outcome decides what follows:
 * success leads to a thank-you, failure leaves the form open for another try. The feedback options
 * come in with the modal's arguments, so whoever opens the sheet has to fetch them first.
 */
import { useEffect, useRef, useState } from 'react';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { openDashboardModal, type DashboardModalProps } from '../dashboard/dashboardModals';
import { strings, TOAST_MESSAGES } from '../dashboard/dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../dashboard/kit/DashboardSheet';
import { RatingContent } from '../dashboard/kit/RatingContent';
import { RmModalTitle } from '../dashboard/kit/RmModalTitle';
import { submitFeedback } from '../premiumPlanActions';

/** About the dashboard, not about a purchase. */
const FEEDBACK_TYPE = 6;

const Content = ({ args: { feedbackOptions }, close }: DashboardSheetContentProps<'RateUsModal'>) => {
  const dispatch = useSuiteDispatch();
  const [isSending, setSending] = useState(false);
  const isHere = useRef(true);
  // The flag is set again on every run of the effect, because React may clean an effect up and run
  // it anew on the same component. The ref would otherwise stay false after that cleanup.
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const send = async (rating: number, text: string): Promise<void> => {
    if (isSending) return;
    setSending(true);
    try {
      await createPromiseDispatch(submitFeedback, dispatch, {
        body: {
          rating,
          comment: text.trim(),
          feedback_option_ids: [],
          feedback_type_id: FEEDBACK_TYPE,
          service_object_type: orderTypes.TENANT_MONETIZATION,
        },
        submitClicked: false,
      });
      // The sheet may have gone while the request ran; a toast then gives the thanks instead.
      // `isSending` stays true on this path, so the form does not become ready to send again while
      // the sheet closes.
      if (isHere.current) close(() => dispatch(openDashboardModal('SuccessContentModal', {})));
      else dispatch(showNewToast(TOAST_MESSAGES.FEEDBACK_SUCCESS));
    } catch {
      // A toast has told them. What they wrote stays for another try.
      setSending(false);
    }
  };

  return (
    <>
      <RmModalTitle title={strings.RATE_US} />
      <RatingContent
        feedbackOptions={feedbackOptions}
        isSending={isSending}
        onSubmit={(rating, text) => void send(rating, text)}
      />
    </>
  );
};

/** Rates the plan, and says what could be better. */
export const RateUsModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="RateUsModal" />
);
