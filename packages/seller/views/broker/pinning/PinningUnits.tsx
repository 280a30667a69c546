/*
 * Lists the kinds of home in a project as rows to check, and opens fields for area, rate and price
 * under each selected one. Nothing is stored here: every press or entry builds a new unit,
 * changeUnits puts it into a new project, and onChange hands that to the parent. The new project
 * then comes back as a prop and fills the rows and fields again.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CheckRow } from '../../shared/CheckRow';
import { displayPrice } from '../../shared/displayPrice';
import { AmountInput } from './AmountInput';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningProject, PinningUnit } from './PinningProject';
import { changeUnits, unitsOf, withArea, withPrice, withRate } from './pinningUnits';
import { RequiredLabel } from './RequiredLabel';

const {
  AREA,
  AREA_SHOWN_IN_THE_BELOW_CONFIGURATIONS_IS,
  BUILT_UP_AREA,
  PRICE,
  PRICE_PER_UNIT,
  SELECT_ALL,
  SELECT_UNITS,
} = PINNING_TEXTS;

interface UnitFieldsProps {
  unit: PinningUnit;
  onChange: (unit: PinningUnit) => void;
}

/**
 * Each field passes the whole unit through its own helper, so a helper can adjust the other
 * amounts along with the one entered. AmountInput then shows such a change even in a field that
 * was typed in before. Errors are shown for area and price only, as the unit has none for the
 * rate.
 */
const UnitFields = ({ unit, onChange }: UnitFieldsProps) => {
  const { name } = unit.selectedUnit;
  return (
    <View style={styles.fields}>
      <View style={styles.pair}>
        <AmountInput
          error={unit.error.area}
          label={`${AREA} *`}
          onChange={(area) => onChange(withArea(unit, area))}
          style={styles.field}
          testID="unitArea"
          unit={<RoleText style={styles.unit}>{name}</RoleText>}
          value={unit.area}
        />
        <AmountInput
          label={`${PRICE_PER_UNIT} ${name} *`}
          onChange={(rate) => onChange(withRate(unit, rate))}
          style={styles.field}
          testID="unitRate"
          value={unit.updatedPerUnitRate}
        />
      </View>
      <AmountInput
        error={unit.error.price}
        label={`${PRICE} *`}
        onChange={(price) => onChange(withPrice(unit, price))}
        testID="unitPrice"
        value={unit.updatedPrice}
      />
    </View>
  );
};

/**
 * Parts that are empty or 0 are dropped together with their separator. A '2 BHK' of 850 in 'sq ft'
 * with a price of 0 reads '2 BHK · 850 sq ft'.
 */
const nameOf = ({ apartmentType, area, selectedUnit, updatedPrice }: PinningUnit): string =>
  [apartmentType, area && `${area} ${selectedUnit.name}`, updatedPrice && displayPrice(updatedPrice)]
    .filter(Boolean)
    .join(' · ');

interface PinningUnitsProps {
  project: PinningProject;
  onChange: (project: PinningProject) => void;
}

/** Which homes of a project are offered, and for how much. */
export const PinningUnits = ({ project, onChange }: PinningUnitsProps) => {
  // One unselected unit is enough to make this false, and a press then selects all of them; only
  // when all are selected does it clear them. For an empty list, every gives true.
  const areAllSelected = unitsOf(project).every(({ isSelected }) => isSelected);
  // Replaces the unit under the wanted id and returns the others as they are. A press on a row
  // passes a unit with an empty error, so old messages don't come back when it is selected again.
  const changeOne = (wanted: string, next: PinningUnit): void =>
    onChange(changeUnits(project, (unit, id) => (id === wanted ? next : unit)));
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <RequiredLabel label={SELECT_UNITS} />
        <PressArea
          hitSlop={12}
          onPress={() => onChange(changeUnits(project, (unit) => ({ ...unit, isSelected: !areAllSelected })))}
          testID="selectAllUnits"
        >
          <RoleText tone="accent">{SELECT_ALL(areAllSelected)}</RoleText>
        </PressArea>
      </View>
      <RoleText kind="note" tone="quiet">
        {`${AREA_SHOWN_IN_THE_BELOW_CONFIGURATIONS_IS} `}
        <RoleText kind="note">{BUILT_UP_AREA}</RoleText>
      </RoleText>
      <View style={styles.rows}>
        {project.inventoryConfigIdsMap.map((id) => {
          // The list of ids sets the order and the record holds the units. An id without a unit
          // gives undefined here, and React renders nothing for it.
          const unit = project.inventoryConfigs[id];
          return (
            unit && (
              <View key={id}>
                <CheckRow
                  isChosen={unit.isSelected}
                  name={nameOf(unit)}
                  onPress={() => changeOne(id, { ...unit, isSelected: !unit.isSelected, error: {} })}
                />
                {unit.isSelected && <UnitFields onChange={(next) => changeOne(id, next)} unit={unit} />}
              </View>
            )
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 6 },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  // The rows bring their own margins.
  rows: { marginHorizontal: -16 },
  fields: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: ROLES.light.page },
  pair: { flexDirection: 'row', columnGap: 16 },
  field: { flex: 1 },
  unit: { alignSelf: 'center' },
});
