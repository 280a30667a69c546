/*
 * Shows a flat configuration as a ConfigCard, with the area as its title and the number of
 * bathrooms as its detail. The card's own icon, note, title and detail follow the spread and so
 * win over a caller's.
 */
import LayoutPanelLeft from 'lucide-react-native/icons/layout-panel-left';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import type { ProjectConfig } from '../../state/UploadForm';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';
import { ConfigCard, type ConfigCardProps } from './ConfigCard';
import { configArea } from './configArea';

interface ProjectConfigCardProps extends ConfigCardProps {
  item: Partial<ProjectConfig>;
}

/**
 * 1 gives "1 Bathroom", and 2 gives "2" with the plural phrase. The card doesn't call this for a
 * count of 0 or a missing one, and shows no detail then.
 */
const bathrooms = (count: number): string => `${count} ${count === 1 ? 'Bathroom' : PHRASES.BATHROOMS}`;

/** A kind of flat that a project has. */
export const ProjectConfigCard = ({ item, ...rest }: ProjectConfigCardProps) => (
  <ConfigCard
    {...rest}
    detail={item.bathrooms ? bathrooms(item.bathrooms) : undefined}
    Icon={LayoutPanelLeft}
    note={uploadPropertyConstants.BUILTUP_AREA}
    title={configArea(item)}
  />
);
