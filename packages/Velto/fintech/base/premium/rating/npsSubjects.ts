/*
 * Defines the two things a rating sheet can ask about, a premium plan and rent payment, behind one
 * common shape. For each step of the sheet a subject reports to analytics; for an answer or a
 * closing it also returns the action that carries the feedback. The actions are only made here, so
 * the caller has to dispatch them, or nothing is sent.
 */
import type { UnknownAction } from 'redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { submitFeedback as submitRentFeedback } from '../../payrent/support/supportActions';
import { trackEvent } from '../../shared/analytics';
import { submitFeedback } from '../premiumPlanActions';
import type { Id } from '../state/planTypes';
import { npsEvents as events } from './npsEvents';

export interface NpsAnswer {
  /** From 0 to 10. */
  readonly rating: number;
  readonly ids: readonly Id[];
  /** In the person's own words. */
  readonly text: string;
}

/** What somebody would recommend or not, and who hears of it. `source` is where they were asked. */
interface NpsSubject {
  readonly question: string;
  opened(source: string): void;
  /** These two tell analytics, and make the action that sends the answer. */
  submitted(answer: NpsAnswer, source: string): UnknownAction;
  /** Without an answer. A number may have been chosen. */
  closed(rating: number, source: string): UnknownAction;
}

/** After a purchase. */
const FEEDBACK_TYPE = 1;

/**
 * An empty text adds no `comment` field at all, since spreading an empty string adds nothing. The
 * rating's type is left open because a closed rent sheet sends null in its place.
 */
const bodyOf = <Rating>(rating: Rating, ids: readonly Id[] = [], text = '') => ({
  rating,
  feedback_option_ids: ids,
  feedback_type_id: FEEDBACK_TYPE,
  ...(text && { comment: text }),
});

const planBody = (rating: number, ids?: readonly Id[], text?: string) => ({
  ...bodyOf(rating, ids, text),
  service_object_type: orderTypes.TENANT_MONETIZATION,
});

export const planSubject: NpsSubject = {
  question: PHRASES.tpString,
  opened: (source) => trackEvent(events.TP_NPS, events.SECTION_SEEN, { source }),
  submitted: ({ rating, ids, text }, source) => {
    trackEvent(events.TP_NPS, events.FILLED, { source });
    return submitFeedback({ body: planBody(rating, ids, text), submitClicked: true });
  },
  // Closing counts as an answer of -1, whatever number was chosen: with 8 selected, the body still
  // says -1 with an empty list of options.
  closed: (_rating, source) => {
    trackEvent(events.TP_NPS, events.CLOSED, { source });
    return submitFeedback({ body: planBody(-1), submitClicked: false });
  },
};

export const rentSubject: NpsSubject = {
  question: PHRASES.rentPayString,
  opened: () => trackEvent(events.NPS_SCREEN, events.OPENED),
  submitted: ({ rating, ids, text }) => {
    trackEvent(events.POC_NPS, events.NPS_SUBMITTED, {
      [events.NPS_VALUE]: rating,
      [events.SUGGESTION]: text,
    });
    // The event's name depends on whether reasons were chosen: ids of [14] give `feedbackSubmit`,
    // an empty list gives `ratingSubmitted`.
    trackEvent(
      events.NPS_SCREEN,
      ids.length ? otherServicesStrings.feedbackSubmit : otherServicesStrings.ratingSubmitted,
    );
    return submitRentFeedback(bodyOf(rating, ids, text));
  },
  // Here the chosen number reaches analytics only; the body that is sent holds null.
  closed: (rating) => {
    trackEvent(events.POC_NPS, events.NPS_SHEET_CLOSED, { [events.NPS_VALUE]: rating });
    trackEvent(events.NPS_SCREEN, events.CLOSED);
    return submitRentFeedback(bodyOf(null));
  },
};
