/*
 * Shows the plots of a project as cards and stores the pressed one as the selected item.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { ALL_ACTIONS } from '../../state/uploadPropertyActions';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';
import { PlotConfigCard } from '../tiles/PlotConfigCard';

/** The plots that the project has. One of them fills in the size, which can still be changed. */
export const PlotConfigPicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  // Holds the list and the selected item in one object. A press dispatches a copy of the whole
  // object with only selectedItem replaced, because sending the plot alone would drop the list
  // that these cards are drawn from.
  const plots = useSellerSelector(PropertyDetailsSelectors.getPlotConfig);
  // An empty list draws nothing, not even the title of the row.
  if (!plots.data.length) return null;
  return (
    <OptionRow
      {...props}
      isChosen={({ id }) => id === plots.selectedItem?.id}
      keyOf={({ id }) => id}
      options={plots.data}
      renderOption={(plot, isChosen) => (
        <PlotConfigCard
          isSelected={isChosen}
          item={plot}
          onPress={() => dispatch(ALL_ACTIONS.setPlotConfig({ ...plots, selectedItem: plot }))}
          testID={`uploadPlot_${plot.id}`}
        />
      )}
    />
  );
};
