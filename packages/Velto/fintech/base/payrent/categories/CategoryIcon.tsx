/*
 * Draws a category's picture at the asked size, in its normal or used-up look.
 */
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { CATEGORY_IMAGES } from './CATEGORY_IMAGES';
import { EditUtils } from './EditUtils';
import { creditTypes } from './rentTypes';

interface CategoryIconProps {
  id: number;
  /** Its name, for a category that only the back end knows. */
  type?: string;
  isExhausted?: boolean;
  size?: number;
}

export const CategoryIcon = ({ id, type, isExhausted = false, size = 24 }: CategoryIconProps) => {
  const icons = isExhausted ? EditUtils.exhaustedCategoryIconImageMapper : EditUtils.categoryIconImageMapper;
  // The name known for the id goes first, then the given type, then the general picture. An id
  // that creditTypes lacks can thus still find its icon by type.
  const source = icons[creditTypes[id] ?? ''] ?? icons[type ?? ''] ?? CATEGORY_IMAGES.defaultRentPayOption;
  return <KitImage resizeMode="contain" source={source} style={{ width: size, height: size }} />;
};
