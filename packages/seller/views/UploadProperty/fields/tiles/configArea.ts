import type { ProjectConfig } from '../../state/UploadForm';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';

/** How large it is, in the project's own unit. */
export const configArea = ({
  recommended_area: area,
  all_display_area_types: types,
}: Partial<ProjectConfig>): string =>
  `${area ?? ''} ${types?.[0]?.unit_of_area || uploadPropertyConstants.SQ_FT}`.trim();
