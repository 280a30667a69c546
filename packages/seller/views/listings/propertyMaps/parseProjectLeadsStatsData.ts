/*
 * Reads an answer of unknown shape into plain numbers and names, one entry for each month, along
 * with the project's id and its total of enquiries.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

interface MonthOfLeads {
  blocked: number;
  paid: number;
  /**
   * Unblocked enquiries less the paid ones: 5 unblocked and 2 paid leave 3. If more are paid than
   * unblocked, as with 5 and 7, this is 0 rather than -2.
   */
  free: number;
  monthName: string;
}

/** How many enquiries a project has had, month by month. */
export const parseProjectLeadsStatsData = (
  stats: unknown = {},
): { id: unknown; leadsStatsData: MonthOfLeads[]; totalLeadsReceived: number } => {
  const { id, monthwise_data: months, total_lead_count: total } = fieldsOf(stats);
  return {
    id,
    leadsStatsData: recordsIn(months).map(({ lead_count: count, month_name: name }) => {
      const { blocked, paid, unblocked } = fieldsOf(count);
      return {
        blocked: numberOf(blocked),
        paid: numberOf(paid),
        free: Math.max(0, numberOf(unblocked) - numberOf(paid)),
        monthName: textOf(name),
      };
    }),
    totalLeadsReceived: numberOf(fieldsOf(total).total_received),
  };
};
