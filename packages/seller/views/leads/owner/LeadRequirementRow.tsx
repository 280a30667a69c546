/*
 * Joins what a lead wishes for and the city into one line, and renders nothing when both are
 * empty.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getRequirements } from '../../listings/leadRow/leadFacts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { LeadRecord } from '../LeadRecord';

/** "Looks for 2 BHK • 45 L - 50 L • Green Park, Baner, Pune" */
export const LeadRequirementRow = ({ lead }: { lead: LeadRecord }) => {
  const { building_name: building, project_name: project, polygon_uuid: place } = lead;
  // The fallback is put into the copy of the lead below, so getRequirements sees it as
  // locality_name.
  const locality = lead.locality_name || lead.locality;
  const isPlaced = Boolean(building || project || locality);
  const wishes = getRequirements({ ...lead, locality_name: locality }).join(' • ');
  const city = place?.city_name ?? '';
  // After a place the city continues it, as in "Baner, Pune"; after other wishes it is a point of
  // its own, as in "2 BHK • Pune". Empty parts are filtered out first, so no separator is left
  // hanging.
  const text = [wishes, city].filter(Boolean).join(isPlaced ? ', ' : ' • ');
  return (
    text !== '' && (
      <RoleText kind="note">
        <RoleText kind="note" tone="quiet">
          {`${SELLER_CONSTANTS.REQUIREMENTS} `}
        </RoleText>
        {text}
      </RoleText>
    )
  );
};
