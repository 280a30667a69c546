/*
 * Turns raw answers of the campaign services into the typed shapes that the campaign state uses.
 * Each reader takes an unknown value, steps into its data through the tolerant field helpers, and
 * builds new records rather than passing the answer on. Projects without a usable number and cards
 * without a picture are left out, while days and slots are all kept.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { months } from '@tavreno/common/shared/dates/dateNames';
import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
} from '@tavreno/common/shared/utilities/answerFields';
import type { AdCard, CampaignDay, CampaignProject, CampaignSlots } from './campaignActions';

/** 05/01/2024 becomes 05 Jan. */
const nameOfDay = (date: string): string => {
  // The day comes first and the month second, so 05/01/2024 is the fifth of January.
  const [day = '', month] = date.split('/');
  // Months are numbered from 1 and the names from 0: "01" reads months[0]. A date without a month
  // gives the day alone.
  return `${day} ${months[Number(month) - 1] ?? ''}`.trim();
};

export const readCampaignDays = (answer: unknown): readonly CampaignDay[] =>
  recordsIn(fieldsOf(fieldsOf(answer).data).daily_events_list).map((day) => ({
    eventsDate: nameOfDay(textOf(day.events_date)),
    impressionsCount: numberOf(day.impressions_count),
    clicksCount: numberOf(day.clicks_count),
    leadsCount: numberOf(day.leads_count),
  }));

/** The newest first. */
export const readCampaignSlots = (answer: unknown): CampaignSlots =>
  Object.fromEntries(
    Object.entries(fieldsOf(fieldsOf(answer).data)).map(([projectId, slots]) => [
      projectId,
      recordsIn(slots)
        .map((slot) => ({
          slot_id: wordOf(slot.slot_id),
          status: textOf(slot.status),
          start_date: textOf(slot.start_date),
          end_date: textOf(slot.end_date),
        }))
        .toSorted((a, b) => b.start_date.localeCompare(a.start_date)),
    ]),
  );

export const readCampaignProjects = (answer: unknown): readonly CampaignProject[] =>
  recordsOf(fieldsOf(answer).data).flatMap(({ id, name }) => {
    const number = numberIn(id);
    // Compared with undefined, since a plain truth test would also drop the number 0.
    return number === undefined ? [] : { id: number, name: textOf(name) };
  });

/** Those that have a picture. */
export const readAdCards = (answer: unknown): readonly AdCard[] =>
  recordsOf(fieldsOf(answer).data).flatMap((card) => {
    const url = textOf(fieldsOf(card.card_images_info).banner_image_url);
    return url
      ? {
          card_id: wordOf(card.card_id),
          title: textOf(card.title),
          sub_title: textOf(card.sub_title),
          card_images_info: { banner_image_url: url },
        }
      : [];
  });
