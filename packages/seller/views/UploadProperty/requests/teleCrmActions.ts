import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { InsightsForm } from '../insights/insightValidator';

/** How far an owner has come. Those who call owners back are told of it. */
export const TELE_CRM_EVENTS = {
  PYP_INSIGHTS_CTA_CLICKED: 'PYP_INSIGHTS_CTA_CLICKED',
  PYP_PRICE_CTA_CLICKED: 'PYP_PRICE_CTA_CLICKED',
  PYP_PROPERTY_POSTED: 'PYP_PROPERTY_POSTED',
} as const;

interface TeleCrmEvent extends Partial<Waiting> {
  event_name: string;
  /** What isn't in the store, or is another than there. */
  body?: AnswerFields;
}

export const hitTeleCrmEvent = createAction<TeleCrmEvent>('HIT_TELECRM_EVENT');

/** Somebody wants to know what their property is worth. */
export const hitTeleCrmEventInsights = ({ propertyType, lookingTo, city, locality, phone }: InsightsForm) => {
  const event_name = TELE_CRM_EVENTS.PYP_INSIGHTS_CTA_CLICKED;
  return hitTeleCrmEvent({
    event_name,
    body: {
      phone,
      property_type: propertyType,
      servicetype: lookingTo,
      city: city.name ?? '',
      localityUuid: locality.uuid ?? '',
      event_name,
      locality_name: locality.name || locality.full_name || '',
    },
  });
};
