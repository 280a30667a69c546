/*
 * Lets the seller pick one of the project's configurations or say that the home is another one.
 * The cards come from the list for the selected rooms, with an "other" entry added at the end.
 * Pressing a configuration stores it, and pressing the last card sets a separate flag, which wins
 * over a stored configuration when the cards are marked. While the configurations load, two grey
 * blocks hold the place.
 */
import Ruler from 'lucide-react-native/icons/ruler';
import { StyleSheet } from 'react-native';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';
import { ConfigCard } from '../tiles/ConfigCard';
import { OptionRow, type OptionRowStyles } from '../tiles/OptionRow';
import { ProjectConfigCard } from '../tiles/ProjectConfigCard';

/**
 * Stands among the configurations as a plain string, and serves as the key of its card too.
 */
const OTHER = 'other';

/** The kinds of flat that the project has with so many rooms, or another one. */
export const ProjectConfigPicker = (props: OptionRowStyles) => {
  const dispatch = useSellerDispatch();
  const configs = useSellerSelector(PropertyDetailsSelectors.getProjectConfigForSelectedBhk);
  const chosen = useSellerSelector(PropertyDetailsSelectors.getSelectedProjectConfigPD);
  const isOther = useSellerSelector(PropertyDetailsSelectors.getOtherOptionForBuiltUpAreaSelected);
  // Read up here and not in the JSX, since the early returns below would otherwise skip a hook on
  // some renders.
  const error = useSellerSelector(PropertyDetailsSelectors.getProjectConfigErrorPD);
  const isLoading = useSellerSelector(PropertyDetailsSelectors.getIsProjectConfigLoading);
  // Asks about the whole building, not the selected rooms. If the building has 5 configurations
  // but none with 3 rooms, choosing 3 still shows the row, with "Other" as its only card.
  const hasAny = useSellerSelector(PropertyDetailsSelectors.getProjectConfigForSelectedBuilding).length > 0;

  // Checked before hasAny, because an empty list during loading would otherwise hide the row
  // instead of showing the blocks.
  if (isLoading) {
    return (
      <Stub style={[styles.stub, props.style]}>
        <StubBlock height={74} width={180} />
        <StubBlock height={74} width={180} />
      </Stub>
    );
  }
  if (!hasAny) return null;
  // The const assertion on the options keeps 'other' a literal type, so comparing with OTHER tells
  // the compiler that the rest are configurations with an id.
  return (
    <OptionRow
      {...props}
      error={error}
      isChosen={(config) => (config === OTHER ? isOther : !isOther && config.id === chosen?.id)}
      keyOf={(config) => (config === OTHER ? OTHER : config.id)}
      options={[...configs, OTHER] as const}
      renderOption={(config, isChosen) =>
        config === OTHER ? (
          <ConfigCard
            Icon={Ruler}
            isSelected={isChosen}
            note="Your own rooms and area"
            onPress={() => dispatch(PropertyDetailsActions.setOtherSelected(true))}
            testID="uploadConfig_other"
            title="Other"
          />
        ) : (
          <ProjectConfigCard
            isSelected={isChosen}
            item={config}
            onPress={() => dispatch(PropertyDetailsActions.setProjectConfig(config))}
            testID={`uploadConfig_${config.id}`}
          />
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  stub: { flexDirection: 'row', columnGap: 15, marginHorizontal: 20, marginBottom: 20, overflow: 'hidden' },
});
