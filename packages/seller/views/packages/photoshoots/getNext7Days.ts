import { instant } from '@tavreno/common/shared/dates/instant';

/** A day to which a photoshoot can be moved. */
export interface PhotoshootDay {
  readonly date: string;
  /** In two lines. */
  readonly headerShow: { readonly day: string; readonly monthDate: string };
  readonly visit_start_time: string;
}

/** From tomorrow on. */
export const getNext7Days = (): readonly PhotoshootDay[] =>
  Array.from({ length: 7 }, (_, index) => {
    const day = instant()
      .startOf('day')
      .add(index + 1, 'day');
    const date = day.format('YYYY-MM-DDTHH:mm:ss');
    return {
      date,
      headerShow: { day: day.format('ddd'), monthDate: day.format('D MMM') },
      visit_start_time: date,
    };
  });
