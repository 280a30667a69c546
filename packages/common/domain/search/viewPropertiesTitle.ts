import { formatNumber } from '../../shared/format/shortNumbers';
import { PHRASES } from '../../shared/strings/PHRASES';

/** Of the button that leads from filters to their homes. Below 0, they aren't counted yet. */
export const viewPropertiesTitle = (total: number): string => {
  if (total < 0) return 'View Properties';
  if (total === 0) return PHRASES.NO_PROPERTIES_AVAILABLE;
  return `View ${total > 999 ? formatNumber(total) : total} ${total === 1 ? 'Property' : 'Properties'}`;
};
