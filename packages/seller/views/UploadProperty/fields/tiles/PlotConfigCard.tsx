/*
 * Shows a plot configuration as a ConfigCard with its area as the title. The icon, note and title
 * come after the spread, so they win over the same props from a caller.
 */
import LandPlot from 'lucide-react-native/icons/land-plot';
import type { ProjectConfig } from '../../state/UploadForm';
import { uploadPropertyConstants } from '../../state/uploadPropertyConstants';
import { ConfigCard, type ConfigCardProps } from './ConfigCard';
import { configArea } from './configArea';

interface PlotConfigCardProps extends ConfigCardProps {
  /**
   * May be incomplete: without a recommended area, configArea leaves just the unit as the title.
   */
  item: Partial<ProjectConfig>;
}

/** A kind of plot that a project has. */
export const PlotConfigCard = ({ item, ...rest }: PlotConfigCardProps) => (
  <ConfigCard {...rest} Icon={LandPlot} note={uploadPropertyConstants.PLOT_AREA} title={configArea(item)} />
);
